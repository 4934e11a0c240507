/** What the shell asks of those above it. `page.ts` puts them on the `UI`; without them the ship sails on untaught and silent. */
export interface TutorCalls {
  /** Calls the same of the `UI`, then shows its own texts anew. */
  setLang(lang: string): void;
  /** A lesson or a challenge is running. */
  readonly teaching?: boolean;
  /** The fault of a challenge that is still looked for: no list may give it away. */
  readonly hidden?: string;
  /** Ends it. */
  stop(): void;
  /** The shelf of the active module comes first. */
  renderScreen(): void;
  /** With every refresh of the page, so many seconds after the last one. */
  tick(seconds: number): void;
  /** `stepped` follows every step of the ship. */
  readonly exams?: {
    readonly active: boolean;
    stepped(): void;
    finish(ending: 'abort'): void;
    /** While an exam runs, nothing else leads the trainee over the screens: the key that was pressed for it says so. */
    refuses(key: Element): boolean;
  };
}

export interface SoundCalls {
  /** Also sets `soundOn` and the top bar's key. */
  setEnabled(on: boolean): void;
  /** Switching machinery makes no noise for so many seconds. */
  quiet(seconds: number): void;
  /** Whether narration holds the ship at the clock's pace. */
  speaking(): boolean;
}
