/** A text in both languages of the ship; neither side is ever empty. */
export interface Bilingual {
  readonly en: string;
  readonly my: string;
}

export type Language = 'en' | 'my';

/** The language in which the page is shown. Whoever changes it draws anew what was written in the old one. */
export const language: { now: Language } = { now: 'en' };

export const say = (text: string | Bilingual): string =>
  typeof text === 'string' ? text : text[language.now] || text.en;
