/*
 * Draws alerts as modal dialogs within the page. `openAlert` builds the dialog, subscribes it to
 * the back key, calls `coverClient` and shows it; `close` undoes these steps. A button, Escape, a
 * press outside, the back key and the returned function all end in `close`, but only a button
 * passes on a choice whose handler is then called.
 */
import type {Alert, AlertButton} from './alert.types';
import {subscribeDialog} from './backKey.web';
import {coverClient} from './frameBox.web';
import {remOf} from './remOf';
import {secondTaps} from './secondTaps.web';
import {window} from './window.web';

const STYLE = `
.velune-alert {
  position: fixed; box-sizing: border-box; margin: 0; max-width: none; max-height: none; border: 0; padding: 24px;
  background: rgba(8, 20, 48, .45); color: #1b2333; overflow: hidden;
}
.velune-alert[open] {
  display: flex; align-items: center; justify-content: center;
  animation: velune-alert .16s ease-out;
}
.velune-alert::backdrop {background: none}
/* One at a time: an older alert waits until the newer one is answered. */
.velune-alert:has(~ .velune-alert) {visibility: hidden}
.velune-alert > div {
  box-sizing: border-box; width: 100%; max-width: 340px; max-height: 100%; display: flex; flex-direction: column;
  border-radius: 16px; padding: calc(2 * var(--rem)) var(--rem) var(--rem); background: #fff;
  box-shadow: 0 12px 40px rgba(8, 20, 48, .25); text-align: center;
}
.velune-alert :is(h2, p) {margin: 0; font: var(--letters)/1.5 IBMPlexSansThai, sans-serif; overflow-wrap: anywhere}
.velune-alert p {white-space: pre-line; overflow: auto}
.velune-alert h2 + p {margin-top: 8px}
.velune-alert h2:has(+ p) {font-family: IBMPlexSansThai-Bold, IBMPlexSansThai, sans-serif; color: #013CA6}
.velune-alert footer {display: flex; flex-wrap: wrap; gap: 12px; margin-top: var(--rem)}
.velune-alert button {
  flex: 1 1 110px; min-height: calc(3 * var(--rem)); border: 1px solid #013CA6; border-radius: 8px; padding: 8px 14px;
  background: #fff; color: #013CA6; font: var(--letters)/1.5 IBMPlexSansThai-Medium, IBMPlexSansThai, sans-serif;
  cursor: pointer;
}
.velune-alert button:last-child {
  border: 0; background: linear-gradient(to top right, #6D8ECB, #013CA6); color: #fff;
}
.velune-alert button:hover {filter: brightness(.95)}
@keyframes velune-alert {from {opacity: 0}}
@media (prefers-reduced-motion: reduce) {.velune-alert[open] {animation: none}}
`;

/**
 * The text is set as plain text, so a "<b>" in a message is shown as written.
 */
const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text?: string) => {
  const made = document.createElement(tag);
  if (text) made.textContent = text;
  return made;
};

/**
 * Only grows, so that the ids of alerts standing open together differ. At 0 the style is still to
 * be added, which then serves all later alerts.
 */
let count = 0;

/**
 * Asked anew for each alert without buttons, so the wording follows the page's language at that
 * moment.
 */
const usualButton = () => ({text: document.documentElement.lang === 'th' ? 'ตกลง' : 'OK'});

/** Shows the dialog and gives the function that takes it away unanswered. */
export function openAlert(...[title, message, buttons = [usualButton()], options]: Parameters<Alert['show']>) {
  if (count === 0) document.head.append(element('style', STYLE));
  count += 1;

  // The browser's own modal dialog keeps the focus inside, everything else out of reach, and gives the focus back.
  const dialog = element('dialog');
  dialog.className = 'velune-alert';
  dialog.setAttribute('role', 'alertdialog');
  // Leaves it to `dismiss` whether Escape or a press outside closes the dialog.
  dialog.setAttribute('closedby', 'none');
  // As large as the client's own questions.
  const {width, height} = window.size();
  const rem = remOf(width, height);
  dialog.style.setProperty('--rem', `${rem}px`);
  dialog.style.setProperty('--letters', `${window.enlarged(rem)}px`);

  const heading = element('h2', title);
  const body = element('p', message);
  heading.id = `alert-title-${count}`;
  body.id = `alert-message-${count}`;
  // Without a title the message names the dialog, and is then not given again as its description.
  dialog.setAttribute('aria-labelledby', title ? heading.id : body.id);
  if (title && message) dialog.setAttribute('aria-describedby', body.id);

  const close = (chosen?: AlertButton) => {
    // A second call, such as the returned function after a button was pressed, finds the dialog
    // gone and does nothing. So at most one handler runs, and only once.
    if (!dialog.isConnected) return;
    // Closed before it is removed, since it is the closing that gives the focus back.
    dialog.close();
    dialog.remove();
    unsubscribeBackKey();
    uncover();
    secondTaps.ignore();
    // Comes last, so that a handler which opens another alert finds this one wholly taken down.
    chosen?.onPress?.();
  };
  // An alert that isn't cancelable still takes the back key, and nothing happens.
  const dismiss = () => {
    if (options?.cancelable) close();
  };

  const row = element('footer');
  for (const each of buttons) {
    const button = element('button', each.text);
    // Must be set before `showModal`, which puts the focus on the button marked so: of "Cancel"
    // and "Delete", given in this order, on "Cancel".
    button.autofocus = each === buttons[0];
    button.addEventListener('click', () => close(each));
    row.append(button);
  }
  const panel = element('div');
  // What is missing is left out rather than left empty, because the style goes by it: a title is
  // bold only with a message after it.
  panel.append(...(title ? [heading] : []), ...(message ? [body] : []), row);
  dialog.append(panel);

  dialog.addEventListener('keydown', event => {
    if (event.key === 'Escape') {
      event.preventDefault();
      dismiss();
    }
    // A key that is still held down must not answer what it has brought up.
    if (event.repeat && (event.key === 'Enter' || event.key === ' ')) event.preventDefault();
    // The page beneath listens for typed digits.
    event.stopPropagation();
  });
  // A press on the panel or a button bubbles up here with that element as its target; only one
  // beside the panel has the dialog itself.
  dialog.addEventListener('click', event => {
    if (event.target === dialog) dismiss();
  });

  // This function and `uncover` are needed by `close`, so both exist before the dialog can be
  // answered.
  const unsubscribeBackKey = subscribeDialog(dismiss);
  const uncover = coverClient(dialog);
  document.body.append(dialog);
  dialog.showModal();
  secondTaps.ignore();
  return () => close();
}

export const alert: Alert = {
  show: (...question) => {
    openAlert(...question);
  },
};
