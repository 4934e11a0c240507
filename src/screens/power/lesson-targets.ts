const SETS = [0, 1, 2, 3];
const each = (names: string, selector: (name: string) => string): string[] => names.split(' ').map(selector);
const id = (name: string): string => `#${name}`;
const marked = (attribute: string) => (value: string | number) => `[${attribute}="${value}"]`;

const ofSet = (i: number): string[] => [
  ...each('data-dg data-dgstate', name => marked(name)(i)),
  ...each('start stop reset breaker washdry washwet preheat', act => marked('data-act')(act) + marked('data-i')(i)),
  ...each('kw rpm lo ht tc exhdev tclo omd', name => marked('data-tv')(`dg${i}-${name}`)),
  ...each('data-dgaux data-dgauxpre', name => marked(name)(i)),
  ...each('changeover lochangeover', act => marked('data-auxact')(act) + marked('data-i')(i)),
  ...each('lot noz fodp fosel lodp losel', name => marked('data-tv')(`dgx${i}-${name}`)),
  ...each('data-oldg data-olbr', name => marked(name)(i)),
  ...each('kw el', name => marked('data-val')(`ol-dg${i}-${name}`)),
  marked('data-oege')(i),
];

/**
 * Selectors with which lessons, glossary, questions and the equipment rail find their elements on this screen. One that
 * finds nothing fails silently, so missing elements are reported when the screen is built.
 */
export const LESSON_TARGETS: readonly string[] = [
  ...each('pms-auto pms-status pms-setpoints sp-connect sp-disconnect reefer-slider sec-status eg-status', id),
  ...each('sync-panel syncscope sync-needle sync-info sync-raise sync-lower sync-close', id),
  ...each('tie-panel tie-state tie-close tie-open tie-reset86 tie-bypass tiescope tie-needle tie-sync-info', id),
  ...each('tie-secA tie-secB tie-raise tie-lower', id),
  ...each('gefo-mimic gefo-svg gefo-panel gefo-note gefo-blocks gefo-hfo gefo-mgo gefo-selmgo gefo-sellsmgo', id),
  ...each('gefo-mgopump gefo-emcypump gefo-emcyair', id),
  ...SETS.flatMap(ofSet),
  ...each('bus-load bus-cap bus-frac bus-freq bus-volt reefer secA-hz secB-hz secA-v secB-v', marked('data-tv')),
  ...each('secA-load secB-load gefo-p gefo-t gefo-v gefo-mode', marked('data-tv')),
  ...each('ol-busA ol-busB ol-tiestate oefo-hdrp oefo-airp', marked('data-val')),
  ...each('oefo-sup1-st oefo-sup2-st oefo-circ1-st oefo-circ2-st', marked('data-val')),
  ...each('data-oltie data-oltiebox data-oltiebar data-oleg', name => `[${name}]`),
  ...each('oefo-mode oefo-mgosel oefo-mgopump-sym oefo-emcypump-sym oefo-sup1 oefo-sup2', marked('data-dev')),
  ...each('oefo-circ1 oefo-circ2 oefo-oe405 oefo-oe059', marked('data-dev')),
  ...each('oefo-qcv-hfoserv oefo-qcv-lshfoserv oefo-qcv-mgoserv oefo-qcv-lsmgo', marked('data-dev')),
  ...each('mimic-wrap dg-panel dgaux-panel dgaux-lamp dg-state', name => `.${name}`),
];

/** Warns about selectors that find nothing on the finished screen. */
export function assertTargets(screen: Element): void {
  const missing = LESSON_TARGETS.filter(selector => !found(screen, selector));
  if (missing.length) console.warn('[ui-power] lesson/term targets missing from the POWER screen:', missing);
}

function found(screen: Element, selector: string): boolean {
  try {
    return screen.querySelector(selector) !== null;
  } catch {
    return false;
  }
}
