/** What lessons, alarms and the question bank may ask of a screen. Each screen adds its own by declaration merging. */
export interface UiHooks {
  /** Turns the engine control screen to one of its tabs. */
  ecsTab?(tab: string): void;
}
