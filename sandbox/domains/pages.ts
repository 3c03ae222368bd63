import {readFileSync} from 'node:fs';
import {picture} from '../picture';
import {type Operations, open, type Page} from '../service';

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
const messages = (title: string, buttons: Record<string, string>) =>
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
</script>`,
  );

const portal = (title: string) =>
  open(({origin}) =>
    messages(title, {
      'Confirm with PIN': JSON.stringify({
        type: 'VERIFY_PIN',
        transaction_id: 'T1',
        callback_url: `${origin}/service/portal/done`,
        sign: 'S1',
      }),
      Close: JSON.stringify({type: 'CLOSE', request_id: 'R1', sign: 'S2'}),
      'Log out': JSON.stringify({type: 'EXPIRE'}),
    }),
  );

/** What the client shows of the service: documents, pictures, and the web applications that talk to it. */
export const pages: Operations = {
  'GET /mobile/terms/*': open(() => terms),
  'GET /mobile/views/point/term/*': open(() => terms),
  'GET /mobile/views/img/*': open(({rest}) => picture(rest)),
  'POST /mobile/views/img/*': open(({rest}) => picture(rest)),
  'POST /api/v1/wallet/img/default_branch': open(() => picture('branch')),
  'GET /portal/points': portal('Orvane Points'),
  'GET /portal/merchant': portal('Register as a merchant'),
  'GET /portal/done': open(() => html('Done', '<p>The PIN was accepted.</p>')),
  'GET /bookkeeping/*': open(({query}) =>
    messages(query.get('language') === 'TH' ? 'รายรับ-รายจ่าย' : 'Income and expenses', {Back: 'BACK'}),
  ),
};
