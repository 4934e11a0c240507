import type { Simulation } from '../../core/simulation';
import type { Line } from '../../panels/toned-line';
import type { UI } from '../shell/ui';
import { addTonedLine, burmeseSide, el, textWriter } from './dom';
import { type Content, type Refresh, type ScreenPart, together } from './screen-part';

/** Panels, grids and columns that make up a screen. Everything that goes into a panel is exported from here too. */
export * from './controls';
export * from './pills';
export * from './readings';
export * from './screen-part';

/** A screen made of these parts. */
export const screen =
  (...contents: readonly Content[]) =>
  (ui: UI, section: HTMLElement): Refresh =>
    together(contents)(section, ui);

/** An English heading, or one with its Burmese translation, which an English page hides. */
export type Heading = string | readonly [en: string, my: string];

/** The nodes of a heading. */
const headingNodes = (heading: Heading): (string | Node)[] => {
  const [text, my] = typeof heading === 'string' ? [heading] : heading;
  const title = unbroken(text);
  return my ? [title, el('span', { class: 'gap' }, ' '), burmeseSide(`· ${my}`)] : [title];
};

/** Keeps type numbers such as "SEU-1520" on one line. */
function unbroken(text: string): string | Node {
  const parts = text.split(/(\S*\w-\w\S*)/);
  return parts.length > 1
    ? el('span', {}, ...parts.map((part, i) => (i % 2 ? el('span', { class: 'whole' }, part) : part)))
    : text;
}

/** Adds an empty panel with a heading, for content of any kind. */
export function addPanel(host: Element, heading: Heading, attrs: Record<string, string> = {}): HTMLElement {
  const made = el('div', { class: 'panel', ...attrs }, el('h2', {}, ...headingNodes(heading)));
  host.append(made);
  return made;
}

export const panel =
  (heading: Heading, ...contents: readonly Content[]): ScreenPart =>
  (host, ui) =>
    together(contents)(addPanel(host, heading), ui);

/** A panel with a drawing that has no 3D view. */
export const drawingPanel =
  (heading: Heading, ...contents: readonly Content[]): ScreenPart =>
  (host, ui) =>
    together(contents)(addPanel(host, heading, { class: 'panel mimic-wrap' }), ui);

/**
 * A note beside a drawing's title that says what the drawing follows: a word, a sentence, and both in Burmese. What does not
 * fit beside a long title is hidden.
 */
export type TitleNote = readonly [word: string, sentence: string, my?: string];
export const titleNote = ([word, sentence, my]: TitleNote): HTMLElement =>
  el(
    'span',
    { class: 's3d-supp' },
    el('span', {}, el('b', {}, word), sentence && ` — ${sentence}`),
    my && burmeseSide(my),
  );

/** A panel with a drawing that has no 3D view, and a note about what it follows. */
export const drawingPanelWithNote =
  (heading: Heading, follows: TitleNote, ...contents: readonly Content[]): ScreenPart =>
  (host, ui) => {
    const head = el('div', { class: 'fo-head' }, el('h2', {}, ...headingNodes(heading)), titleNote(follows));
    const made = el('div', { class: 'panel mimic-wrap' }, head);
    host.append(made);
    return together(contents)(made, ui);
  };

const wrapper =
  (look: string) =>
  (...contents: readonly Content[]): ScreenPart =>
  (host, ui) => {
    const made = el('div', { class: look });
    host.append(made);
    return together(contents)(made, ui);
  };
/** Panels in two columns. */
export const grid = wrapper('grid');
/** Panels in three columns, with one reading per line. */
export const thirds = wrapper('grid thirds');

/** A frame with attributes by which lessons and alarms find its contents. */
export const framed =
  (attrs: Record<string, string | number>, ...contents: readonly Content[]): ScreenPart =>
  (host, ui) => {
    const made = el('div', attrs);
    host.append(made);
    return together(contents)(made, ui);
  };
/** A frame with an element id, by which lessons and alarms find its contents. */
export const named = (id: string, ...contents: readonly Content[]): ScreenPart => framed({ id }, ...contents);

/** Parts next to each other in one line. */
export const beside = wrapper('beside');

/** The panel of a console's display: the picture, and beside it the title, keys and readings. */
export const displayPanel =
  (picture: ScreenPart, title: string, ...contents: readonly Content[]): ScreenPart =>
  (host, ui) => {
    const view = el('div');
    const around = el('div', {}, el('h2', {}, title));
    host.append(el('div', { class: 'panel mimic-wrap display-panel' }, view, around));
    const drawn = picture(view, ui);
    const reads = together(contents)(around, ui);
    return sim => {
      drawn(sim);
      reads(sim);
    };
  };

/** Columns of panels. Each panel is as high as it needs to be. */
export const columns = (...lists: readonly (readonly Content[])[]): ScreenPart => grid(...lists.map(column));

/**
 * For a screen without a drawing: its parts fill the whole window. In each column the last panel takes the height that is
 * left, and so does the last part in that panel.
 */
export const filled = wrapper('filled');

const column =
  (contents: readonly Content[]): ScreenPart =>
  (host, ui) => {
    const made = el('div', { class: 'column' });
    host.append(made);
    return together(contents)(made, ui);
  };

export const note = (text: string, my = ''): Node =>
  el('p', { class: 'note' }, text, my && el('span', { class: 'mytext' }, ` ${my}`));

/** A live sentence under a table that sums up its readings. */
export const summaryLine =
  (text: (sim: Simulation) => string, id?: string): ScreenPart =>
  host => {
    const line = el('p', id ? { class: 'note', id } : { class: 'note' });
    host.append(line);
    const write = textWriter(line);
    return sim => write(text(sim));
  };

/** Live lines of the plant's panel, in their colours. `lit` makes them look like a display of the plant. */
export const statusLines =
  (id: string, lines: (sim: Simulation) => readonly (string | Line)[], look: '' | 'lit' = ''): ScreenPart =>
  host => {
    const frame = el('div', { class: `report ${look}`.trim() });
    if (id) frame.id = id;
    host.append(frame);
    const written: ((line: string | Line) => void)[] = [];
    return sim => {
      const now = lines(sim);
      while (written.length < now.length) written.push(addTonedLine(frame));
      written.forEach((write, i) => write(now[i] ?? ''));
    };
  };
