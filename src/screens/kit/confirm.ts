import './confirm.css';
import { el, type PageText } from './dom';

export interface ConfirmQuestion {
  readonly title: PageText;
  readonly text: PageText;
  /** Label of the button that confirms. */
  readonly yes: PageText;
}

/** Asks before an action that cannot be undone. Escape and a click outside the dialog mean no. */
export function confirmCard({ title, text, yes }: ConfirmQuestion): Promise<boolean> {
  const no = el('button', { class: 'btn', value: '' }, { en: 'CANCEL', my: 'မလုပ်တော့ပါ' });
  const sure = el('button', { class: 'btn danger', value: 'yes' }, yes);
  const card = el(
    'dialog',
    { class: 'confirm' },
    el('form', { method: 'dialog' }, el('b', {}, title), el('p', {}, text), el('div', { class: 'btnrow' }, no, sure)),
  );
  document.body.append(card);
  card.addEventListener('click', event => event.target === card && card.close());
  card.showModal();
  return new Promise(resolve =>
    card.addEventListener('close', () => {
      card.remove();
      resolve(card.returnValue === 'yes');
    }),
  );
}
