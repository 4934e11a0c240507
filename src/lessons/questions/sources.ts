/**
 * Sources that questions of several areas cite. Those of a single area are in its own file. COSWP is the Code of Safe Working
 * Practices.
 */
export const ENGINE_BOOKS = 'Makers’ instruction books for two-stroke crosshead engines';
export const EN_SAFE_ELECTRICAL_WORK = 'EN 50110-1, operation of electrical installations: the five safety rules';
export const IEC_SYSTEM_DESIGN = 'IEC 60092-201, electrical installations in ships: system design';
export const IEC_SYSTEM_PROTECTION = 'IEC 60092-202, electrical installations in ships: protection';
export const IEC_AUTOMATION =
  'IEC 60092-504, electrical installations in ships: automation, control and instrumentation';
export const COSWP_MACHINERY =
  'Code of Safe Working Practices for Merchant Seafarers: work on machinery and power systems';
export const SOLAS_AIR_PRESSURE = 'SOLAS chapter II-1, regulation 34: air pressure systems';
export const SOLAS_MAIN_POWER = 'SOLAS chapter II-1, regulation 41: main source of electrical power';
export const SOLAS_EMERGENCY_POWER =
  'SOLAS chapter II-1, regulation 43: emergency source of electrical power in cargo ships';
export const STCW_OPERATE_MACHINERY =
  'STCW Code, table A-III/1: operate main and auxiliary machinery and associated control systems';
export const STCW_OPERATE_POWER = 'STCW Code, table A-III/6: operate generators and distribution systems';
export const STCW_WATCHKEEPING = 'STCW Code, section A-VIII/2: keeping an engineering watch';
