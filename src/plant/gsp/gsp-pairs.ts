/** Duty and stand-by groups: which motors stand in for each other, and what the service that they keep alive asks for. */
export interface PairDef {
  readonly key: string;
  readonly a: string;
  readonly b: string;
  readonly c?: string;
  /** No stand-by ever starts here, and the doors carry no selector. */
  readonly handStart?: true;
}

export const PAIR_DEFS: readonly PairDef[] = [
  { key: 'melo', a: 'no1melo', b: 'no2melo' },
  { key: 'jcw', a: 'no1jcw', b: 'no2jcw' },
  { key: 'ltcfw', a: 'no1lt', b: 'no2lt', c: 'no3lt' },
  { key: 'bfeed', a: 'no1bfeed', b: 'no2bfeed' },
  { key: 'bcirc', a: 'no1bcirc', b: 'no2bcirc' },
  { key: 'fosup', a: 'no1fosup', b: 'no2fosup' },
  { key: 'focirc', a: 'no1focirc', b: 'no2focirc' },
  { key: 'gefosup', a: 'no1gefosup', b: 'no2gefosup' },
  { key: 'gefocirc', a: 'no1gefocirc', b: 'no2gefocirc' },
  { key: 'stlo', a: 'no1stlo', b: 'no2stlo' },
  { key: 'fwdseal', a: 'no1fwd', b: 'no2fwd' },
  { key: 'bfgs', a: 'no1bfgs', b: 'no2bfgs', handStart: true },
  { key: 'ballast', a: 'no1ball', b: 'no2ball', handStart: true },
];

export const pairIds = ({ a, b, c }: PairDef): string[] => (c ? [a, b, c] : [a, b]);

export const pairOf = (id: string): PairDef | undefined =>
  PAIR_DEFS.find(pair => pair.a === id || pair.b === id || pair.c === id);

/** A record with one entry for every group. */
export const forEachPair = <T>(value: T): Record<string, T> =>
  Object.fromEntries(PAIR_DEFS.map(({ key }) => [key, value]));
