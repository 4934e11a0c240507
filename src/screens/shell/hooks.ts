type SawnOpen = 'boilerCut' | 'purCut' | 'steerCut' | 'thrCut' | 'winchCut';

/** What all machines sawn open can be asked: to be shown, to play a sequence, to select a part, to go at a speed. */
type CutHooks = Partial<
  Record<`${SawnOpen}Open`, () => void> &
    Record<`${SawnOpen}Play` | `${SawnOpen}Select`, (what: string) => void> &
    Record<`${SawnOpen}Speed`, (speed: number) => void>
>;

/** What lessons, alarms and the question bank may ask of a screen. Each screen adds its own by declaration merging. */
export interface UiHooks extends CutHooks {
  /** Turns the engine control screen to one of its tabs. */
  ecsTab?(tab: string): void;
}
