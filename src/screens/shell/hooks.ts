type Scene = 'boilerCut' | 'fwg3d' | 'purCut' | 'steerCut' | 'thrCut' | 'winchCut';

/** What rooms and machines sawn open can be asked: to be shown, to play a sequence, to select a part, to go at a speed. */
type SceneHooks = Partial<
  Record<`${Scene}Open`, () => void> &
    Record<`${Scene}Play` | `${Scene}Select`, (what: string) => void> &
    Record<`${Scene}Speed`, (speed: number) => void>
>;

/** What lessons, alarms and the question bank may ask of a screen. Each screen adds its own by declaration merging. */
export interface UiHooks extends SceneHooks {
  /** Turns the engine control screen to one of its tabs. */
  ecsTab?(tab: string): void;
}
