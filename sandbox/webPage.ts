/*
 * Builds complete HTML pages as text, with style and fonts inside, so that a page loads nothing
 * else for its looks. The style is put together once, when the module loads, and `html` places it
 * in each page. `screen` builds on `html`: it adds the bar, the forms and a script that posts the
 * value of the pressed button to the surrounding client. The helpers for buttons and icons return
 * markup for its slots.
 */
import {readFileSync} from 'node:fs';
import type {Page} from './service';

/**
 * Relative to the working directory, so the process has to start in the folder that holds
 * node_modules.
 */
const FACES = 'node_modules/@expo-google-fonts/ibm-plex-sans-thai';

/**
 * Reads the font synchronously while the module loads; a missing font file therefore makes the
 * import fail.
 */
const face = (weight: number, name: string) => {
  const file = readFileSync(`${FACES}/${name}/IBMPlexSansThai_${name}.ttf`, 'base64');
  return `@font-face {font-family: Thai; font-weight: ${weight}; src: url(data:font/ttf;base64,${file})}`;
};

/**
 * The heights depend on each other: the bar takes 60px, so the form fills the remaining 100vh -
 * 60px. With a footer it is 100vh - 104px, which leaves the top 44px of the footer in view as a
 * hint that more follows. Change the bar's height and both sums must follow.
 */
const style = `
  ${face(400, '400Regular')}
  ${face(600, '600SemiBold')}
  * {box-sizing: border-box; margin: 0; padding: 0}
  html:has(header) {scrollbar-width: none}
  body {font: 16px/1.5 Thai, sans-serif; overflow-wrap: anywhere}
  button, input, textarea {font: inherit; color: inherit}
  :focus-visible {outline: 3px solid #013ca6; outline-offset: 2px}
  article {padding: 24px}
  article h1 {font-size: 20px; color: #013ca6}
  article p {margin: 16px 0}

  header {position: sticky; top: 0; z-index: 1; height: 60px; padding: 0 56px; display: grid; place-items: center; background: linear-gradient(80deg, #6d8ecb, #013ca6); color: #fff}
  header h1 {font-size: 23px; font-weight: 400; line-height: 1.2; text-align: center}
  header form {position: absolute; inset: 0 auto 0 0}
  header form > * {display: grid; width: 56px; height: 60px; color: inherit; border: 0; background: none; outline-offset: -6px; outline-color: #fff !important}
  svg {display: block; margin: auto; fill: none; stroke: currentColor; stroke-width: 2; stroke-linecap: round; stroke-linejoin: round}

  main form {min-height: calc(100vh - 60px); padding: 24px 20px 0; display: flex; flex-direction: column; gap: 24px}
  main:has(+ footer) form {min-height: calc(100vh - 104px)}
  .action {position: sticky; bottom: 0; margin: auto -20px 0; padding: 20px; background: linear-gradient(#fff0, #fff 20px)}
  .action > * {display: block; width: 100%; padding: 15px; border: 0; border-radius: 10px; background: linear-gradient(80deg, #6d8ecb, #013ca6); color: #fff; font-size: 19px; line-height: 1.3; text-align: center; text-decoration: none; cursor: pointer}
  .action > :disabled {background: #f0f0f0; color: #5f6675; cursor: default}
  small {display: block; font-size: 14px; color: #5f6675}
  strong {display: block; font-size: 32px; font-weight: 600; line-height: 1.3}
  b {font-weight: 600}
  .in {color: #013ca6}
  .notice {padding: 12px 14px; border-radius: 10px; background: #eaf1fd}
  .done {margin: auto; text-align: center}
  .done svg {margin-bottom: 20px; color: #013ca6}
  .done b {font-size: 20px}
  .done small {margin-top: 8px; font-size: 16px; text-wrap: balance}
  .columns {display: grid; grid-template-columns: 1fr 1fr; gap: 16px}
  .columns strong {font-size: 22px}
  ul, fieldset {border: 0; list-style: none}
  legend {margin-bottom: 8px}
  li, .choice {display: flex; align-items: center; gap: 14px; padding: 12px 0; border-top: 1px solid #e4e8f0}
  li span, .choice span {flex: 1}
  li b {white-space: nowrap}
  .choice:has(:disabled) {color: #5f6675}
  .choice input {width: 22px; height: 22px; accent-color: #013ca6}
  .field {width: 100%; margin-top: 4px; padding: 11px 12px; border: 1px solid #939398; border-radius: 10px; resize: none}

  footer {padding: 12px 20px 24px; border-top: 1px solid #e4e8f0; background: #fafafa}
  footer form {display: flex; flex-wrap: wrap; gap: 8px; margin-top: 12px}
  footer form > * {min-height: 44px; padding: 9px 14px; border: 1px solid #b9b9b9; border-radius: 10px; background: #fff; color: #013ca6; font-size: 15px; text-decoration: none; cursor: pointer}
`;

/** Whatever a page does not say itself passes through here on its way into it. */
export const escaped = (text: string) => text.replace(/[&<>"]/g, character => `&#${character.charCodeAt(0)};`);

/**
 * Title and body are inserted as markup, so text from elsewhere must have gone through `escaped`
 * first. The language is lowercased for the `lang` attribute: "TH" becomes "th".
 */
export const html = (title: string, body: string, language = 'TH'): Page => ({
  type: 'text/html; charset=utf-8',
  content: `<!doctype html>
<html lang="${language.toLowerCase()}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<meta name="referrer" content="no-referrer">
<title>${title}</title>
<style>${style}</style>
${body}
</html>`,
});

/**
 * Draws one path in a 24 by 24 box, scaled to the size. Line and colour come from the `svg` rule
 * in the style, so an icon takes the text colour around it. It is hidden from screen readers.
 */
const icon = (size: number, path: string) =>
  `<svg width="${size}" height="${size}" viewBox="0 0 24 24" aria-hidden="true"><path d="${path}"/></svg>`;

/**
 * Has no readable name, so a button that shows only this needs a label through `more`.
 */
export const arrow = icon(36, 'M15 4l-8 8 8 8');

/** Posts a message to the client around the page. "ANSWERS" in it stands for what has been filled in beside the button. */
export const button = (name: string, message: string, more = '') =>
  `<button value="${escaped(message)}" ${more}>${name}</button>`;

/**
 * Both texts are inserted as markup. The automatic margins of `.done` centre it in the column of
 * the main form.
 */
export const done = (title: string, text: string) =>
  `<div class="done">${icon(72, 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20M7.5 12.5l3 3 6-6.5')}<b>${title}</b><small>${text}</small></div>`;

/**
 * The slots take finished markup, and each of `leave`, `main` with `action`, and `trials` ends up
 * in a form of its own.
 */
interface Screen {
  /**
   * Chooses the footer's note and the `lang` attribute; the other texts must arrive in the right
   * language.
   */
  language: string;
  /**
   * Appears twice, as the document's title and in the bar.
   */
  title: string;
  /** The arrow in the bar. */
  leave?: string;
  /**
   * Shares a form with `action`, so its named inputs are what "ANSWERS" stands for there: with an
   * input `amount` holding 50, "pay?ANSWERS" is posted as "pay?amount=50". Buttons in the bar or
   * the footer don't send these inputs, since the script reads only the form that was submitted.
   */
  main: string;
  /** The button or link that leads on. */
  action: string;
  /** What the page can tell the client only when something is out of the ordinary. */
  trials?: string;
}

/** A page that fills the client, and looks as the client's own do. */
export const screen = ({language, title, leave = '', main, action, trials}: Screen) =>
  html(
    title,
    `<header>
<form>${leave}</form>
<h1>${title}</h1>
</header>
<main><form>
${main}
<p class="action">${action}</p>
</form></main>
${trials ? `<footer><small>${language === 'TH' ? 'สำหรับทดสอบ: เหตุการณ์อื่นที่อาจเกิดขึ้น' : 'For testing: what else can happen here'}</small><form>${trials}</form></footer>` : ''}
<script>
  addEventListener('submit', event => {
    event.preventDefault();
    const message = event.submitter.value.replace('ANSWERS', new URLSearchParams(new FormData(event.target)));
    (window.ReactNativeWebView ?? window.parent).postMessage(message, '*');
  });
</script>`,
    language,
  );
