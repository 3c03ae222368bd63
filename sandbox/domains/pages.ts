import {readFileSync} from 'node:fs';
import {picture} from '../picture';
import {type Operations, ok, open, type Page} from '../service';

const FONT = 'node_modules/@expo-google-fonts/ibm-plex-sans-thai/400Regular/IBMPlexSansThai_400Regular.ttf';

const html = (title: string, body: string): Page => ({
  type: 'text/html; charset=utf-8',
  content: `<!doctype html>
<html lang="th">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<meta name="referrer" content="no-referrer">
<title>${title}</title>
<style>
  @font-face {font-family: Thai; src: url(data:font/ttf;base64,${readFileSync(FONT, 'base64')})}
  body {font: 16px/1.6 Thai, sans-serif; margin: 24px; color: #222}
  h1 {font-size: 20px; color: #013ca6}
  button {font: inherit; display: block; width: 100%; margin: 12px 0; padding: 12px; border: 0; border-radius: 8px; background: #013ca6; color: #fff}
</style>
<h1>${title}</h1>
${body}
</html>`,
});

const terms = html(
  'ข้อกำหนดและเงื่อนไข / Terms and Conditions',
  Array.from(
    {length: 8},
    (_, place) => `<p>${place + 1}. เอกสารนี้เป็นตัวอย่างสำหรับการทดลองใช้ ไม่มีผลผูกพันทางกฎหมาย
This document is a sample for trying out the wallet. It binds nobody.</p>`,
  ).join('\n'),
);

/** A page of buttons, each of which posts one message to the client around it. */
const messages = (title: string, buttons: Record<string, string>, more = '') =>
  html(
    title,
    `${Object.keys(buttons)
      .map(name => `<button>${name}</button>`)
      .join('\n')}
<script>
  const messages = ${JSON.stringify(buttons)};
  for (const button of document.querySelectorAll('button')) {
    button.onclick = () => (window.ReactNativeWebView ?? window.parent).postMessage(messages[button.textContent], '*');
  }
</script>
${more}`,
  );

const close = JSON.stringify({type: 'CLOSE', request_id: 'R1', sign: 'S2'});

const portal = (title: string, next: string) =>
  open(({origin}) =>
    messages(title, {
      'Confirm with PIN': JSON.stringify({
        type: 'VERIFY_PIN',
        transaction_id: 'T1',
        callback_url: `${origin}/service/portal/${next}`,
        sign: 'S1',
      }),
      Close: close,
      'Log out': JSON.stringify({type: 'EXPIRE'}),
    }),
  );

/** An online form that is not the service's own: under a name by which neither the client nor other pages are served. */
const formOf = (origin: string) => `${origin.replace('127.0.0.1', 'form.localhost')}/bookkeeping/form`;

/** What the client shows of the service: documents, pictures, and the web applications that talk to it. */
export const pages: Operations = {
  'GET /mobile/terms/*': open(() => terms),
  'GET /mobile/views/point/term/*': open(() => terms),
  'GET /mobile/views/img/*': open(({rest}) => picture(rest)),
  'POST /mobile/views/img/*': open(({rest}) => picture(rest)),
  'POST /api/v1/wallet/img/default_branch': open(() => picture('branch')),
  'GET /portal/points': portal('Orvane Points', 'done'),
  'GET /portal/merchant': portal('Register as a merchant', 'registered'),
  'GET /portal/done': open(() => messages('Done', {Close: close}, '<p>The PIN was accepted.</p>')),
  'GET /portal/registered': open(() => messages('Welcome', {Close: close}, '<p>Your shop is registered.</p>')),
  'GET /bookkeeping/*': open(({query, origin, token}) =>
    messages(
      query.get('language') === 'TH' ? 'รายรับ-รายจ่าย' : 'Income and expenses',
      {
        'New session': `NEW_TOKEN|${query.get('token') || token}`,
        'Session ended': 'ERROR|0301',
        'Something went wrong': 'ERROR|9999',
        Back: 'BACK',
      },
      `<p><a href="${formOf(origin)}">Open an account book</a></p>
<p id="entries"></p>
<script>
  // Once the client has added its headers.
  addEventListener('load', () => setTimeout(() => {
    for (const path of ['/bookkeeping/api/entries', '/bookkeeping/news']) {
      const request = new XMLHttpRequest();
      request.open('GET', path);
      request.send();
    }
  }));
</script>`,
    ),
  ),
  'GET /bookkeeping/api/entries': open(() => ok({entries: []})),
  'GET /bookkeeping/news': open(() => ok()),
  'GET /bookkeeping/form': open(({origin}) =>
    html(
      'Account book',
      `<p><a href="${formOf(origin)}/sent">Send</a></p>
<p><a href="${formOf(origin)}/wallet">Show my answers</a></p>`,
    ),
  ),
  'GET /bookkeeping/form/wallet': open(() => html('Account book', '<div>WalletId</div>')),
  'GET /bookkeeping/form/sent': open(() => html('Account book', '<div>บัญชีรายรับ-รายจ่ายของคุณพร้อมใช้งานแล้ว</div>')),
};
