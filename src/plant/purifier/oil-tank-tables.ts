/** A row of the ship's tank schedule: capacity in m³, density in t/m³, alarm levels and overflow in %. */
interface OilTank {
  readonly cap: number;
  readonly rho: number;
  readonly lal?: number;
  readonly lah?: number;
  readonly lahh?: number;
  readonly ovf?: number;
  readonly name: string;
}

export const OIL_TANKS = {
  hfoSettling: { cap: 266.9, rho: 0.98, lal: 30, lah: 85, ovf: 92, name: 'HFO SETT TK(P)' },
  hfoService: { cap: 263.1, rho: 0.98, lal: 49.4, ovf: 97, name: 'HFO SERV TK(P)' },
  lshfoSettling: { cap: 157.9, rho: 0.98, lal: 30, lah: 85, ovf: 92, name: 'LSHFO SETT TK(P)' },
  lshfoService: { cap: 157.9, rho: 0.98, lal: 49.4, ovf: 97, name: 'LSHFO SERV TK(P)' },
  mgoService: { cap: 127.8, rho: 0.86, lal: 50, name: 'MGO SERV TK(S)' },
  mgoStorage: { cap: 155.1, rho: 0.86, lal: 10, lahh: 95, name: 'MGO STOR TK(S)' },
  lsmgo: { cap: 339.5, rho: 0.86, lahh: 98, name: 'LSMGO TK(S)' },
  hfoDeep: { cap: 5281.7, rho: 0.98, lal: 10, name: 'HFO DEEP TKS' },
  lshfoDeep: { cap: 1849.1, rho: 0.98, lal: 10, name: 'LSHFO DEEP TK(S)' },
  sludge: { cap: 22.2, rho: 0.95, lah: 85, name: 'FO SLUDGE TK(P)' },
  loSump: { cap: 81.3, rho: 0.9, lal: 25, name: 'ME SYS OIL SUMP TK' },
  loSettling: { cap: 76.7, rho: 0.9, lah: 90, name: 'ME SYS OIL SETT TK(P)' },
  loStorage: { cap: 84.1, rho: 0.9, lal: 10, name: 'ME SYS OIL STOR TK' },
} as const satisfies Record<string, OilTank>;
export type OilTankId = keyof typeof OIL_TANKS;

/** Tonnes of oil in one per cent of a tank. */
export const tPerPct = (key: string): number => {
  const tank = (OIL_TANKS as Record<string, OilTank>)[key];
  return tank ? (tank.cap * tank.rho) / 100 : 1;
};

/** Levels in % at the start of every scenario. */
export const freshTanks = (): Record<OilTankId, number> => ({
  hfoSettling: 85,
  hfoService: 75,
  lshfoSettling: 80,
  lshfoService: 70,
  mgoService: 88,
  mgoStorage: 75,
  lsmgo: 78,
  hfoDeep: 72,
  lshfoDeep: 65,
  sludge: 20,
  loSump: 88,
  loSettling: 60,
  loStorage: 80,
});

export const FO_TRANSFER = { rate: 60, mgoRate: 20 } as const; // m³/h
