import {thaiDay} from '../clock';
import {written} from '../money';
import {party, shopName} from '../people';
import {picture} from '../picture';
import {type Call, type Operations, ok, open} from '../service';
import {arrow, button, done, escaped, html, screen} from '../webPage';
import {campaigns} from './points';

const terms = html(
  'ข้อกำหนดและเงื่อนไข / Terms and Conditions',
  `<article>
<h1>ข้อกำหนดและเงื่อนไข / Terms and Conditions</h1>
${Array.from(
  {length: 8},
  (_, place) => `<p>${place + 1}. เอกสารนี้เป็นตัวอย่างสำหรับการทดลองใช้ ไม่มีผลผูกพันทางกฎหมาย
This document is a sample for trying out the wallet. It binds nobody.</p>`,
).join('\n')}
</article>`,
);

/** The language in which the client has asked for a page, and the one of two texts that is in it. */
const languageOf = ({query}: Call) => {
  const language = query.get('language') === 'TH' ? 'TH' : 'EN';
  return {language, say: (english: string, thai: string) => (language === 'TH' ? thai : english)};
};

const close = JSON.stringify({type: 'CLOSE', request_id: 'R1', sign: 'S2'});

/** A page of the points service: what is chosen or filled in there counts once the PIN was given. */
const portal = (call: Call, next: string, title: string, main: string, isReady = true) => {
  const {language, say} = languageOf(call);
  const confirm = JSON.stringify({
    type: 'VERIFY_PIN',
    transaction_id: 'T1',
    callback_url: `${call.origin}/service/portal/${next}?language=${language}&ANSWERS`,
    sign: 'S1',
  });
  return screen({
    language,
    title,
    leave: button(arrow, close, `aria-label="${say('Close', 'ปิด')}"`),
    main,
    action: button(say('Confirm with PIN', 'ยืนยันด้วยรหัส PIN'), confirm, isReady ? '' : 'disabled'),
    trials: button(say('Log out', 'ออกจากระบบ'), JSON.stringify({type: 'EXPIRE'})),
  });
};

const points = (call: Call) => {
  const {say} = languageOf(call);
  const {point} = call.world.visitor(call.token);
  const rewards = campaigns.map(({campaignId, redeemPoint, titleEN, titleTH}, place) => {
    const state = point < redeemPoint ? 'disabled' : place === 0 ? 'checked' : '';
    return `<label class="choice"><input type="radio" name="reward" value="${campaignId}" ${state}>
<span>${say(titleEN, titleTH)}<small>${redeemPoint.toLocaleString('en')} ${say('points', 'พอยท์')}</small></span></label>`;
  });
  return portal(
    call,
    'done',
    say('Orvane Points', 'Orvane พอยท์'),
    `<div><small>${say('Your points', 'พอยท์ของคุณ')}</small><strong>${point.toLocaleString('en')}</strong></div>
<fieldset><legend><small>${say('Redeem for', 'แลกเป็น')}</small></legend>${rewards.join('\n')}</fieldset>`,
    campaigns.some(({redeemPoint}) => redeemPoint <= point),
  );
};

const registration = (call: Call) => {
  const {language, say} = languageOf(call);
  const user = call.world.visitor(call.token);
  const {addressDetail, street, district, province, postal_code} = user.address;
  const address = [addressDetail, street && `ถนน${street}`, district, province, postal_code].filter(Boolean).join(' ');
  return portal(
    call,
    'registered',
    say('Register your shop', 'สมัครร้านค้า'),
    `<label><small>${say('Shop name', 'ชื่อร้าน')}</small>
<input class="field" name="shop" required maxlength="40" value="${escaped(shopName(user, language))}"></label>
<label><small>${say('Shop address', 'ที่อยู่ร้าน')}</small>
<textarea class="field" name="address" required maxlength="200" rows="3">${escaped(address)}</textarea></label>`,
  );
};

/** Tells that all is done. The client shows nothing around it by which to leave. */
const ending = (call: Call, title: string, main: string) => {
  const {language, say} = languageOf(call);
  return screen({language, title, main, action: button(say('Close', 'ปิด'), close)});
};

const redeemed = (call: Call) => {
  const {say} = languageOf(call);
  const {titleEN = '', titleTH = ''} = campaigns.find(({campaignId}) => campaignId === call.query.get('reward')) ?? {};
  return ending(
    call,
    say('Redeemed', 'แลกพอยท์สำเร็จ'),
    done(
      say(titleEN, titleTH),
      say(
        'Your points are taken off and the money arrives on the next business day.',
        'เงินจะเข้าและพอยท์จะถูกหักในวันทำการถัดไป',
      ),
    ),
  );
};

const registered = (call: Call) => {
  const {say} = languageOf(call);
  return ending(
    call,
    say('Welcome', 'ยินดีต้อนรับ'),
    done(
      say('Your shop is registered.', 'สมัครร้านค้าสำเร็จ'),
      `${escaped(call.query.get('shop') ?? '')}<br>${escaped(call.query.get('address') ?? '')}`,
    ),
  );
};

/** An online form that is not the service's own: under a name by which neither the client nor other pages are served. */
const formOf = (origin: string) => `${origin.replace('127.0.0.1', 'form.localhost')}/bookkeeping/form`;

/** The month's movements. */
const books = (call: Call) => {
  const {world, query, origin, token} = call;
  const {language, say} = languageOf(call);
  const user = world.visitor(query.get('token') || token);
  const locale = say('en-GB', 'th-TH');
  const month = thaiDay().slice(0, 7);
  const entries = world.movements
    .filter(({at, payer, payee}) => thaiDay(at).startsWith(month) && (payer.user === user || payee.user === user))
    .reverse()
    .map(({at, payer, payee, amount, fee}) => {
      const [other, change] = payee.user === user ? [payer, amount] : [payee, -amount - fee];
      return {at, change, name: (other.user ? party(other.user, language) : other).name};
    });
  const sum = (sign: number) => written(entries.reduce((total, {change}) => total + Math.max(0, sign * change), 0));
  const date = (at: Date, parts: Intl.DateTimeFormatOptions) =>
    at.toLocaleString(locale, {timeZone: 'Asia/Bangkok', ...parts});
  const isNew = query.has('afterGoogleForm');
  return screen({
    language,
    title: say('Income and expenses', 'รายรับ-รายจ่าย'),
    leave: button(arrow, 'BACK', `aria-label="${say('Back', 'กลับ')}"`),
    main: `${isNew ? `<p class="notice" role="status">${say('Your account book is ready.', 'บัญชีของคุณพร้อมใช้งานแล้ว')}</p>` : ''}
<b>${date(new Date(), {month: 'long', year: 'numeric'})}</b>
<div class="columns">
<div><small>${say('Income', 'รายรับ')}</small><strong class="in">${sum(1)}</strong></div>
<div><small>${say('Expenses', 'รายจ่าย')}</small><strong>${sum(-1)}</strong></div>
</div>
<ul>${
      entries
        .map(
          ({at, change, name}) => `<li>
<span>${escaped(name)}<small>${date(at, {day: 'numeric', month: 'long'})}</small></span>
<b ${change > 0 ? 'class="in"' : ''}>${change > 0 ? '+' : '−'} ${written(Math.abs(change))}</b>
</li>`,
        )
        .join('\n') || `<li>${say('Nothing this month yet', 'ยังไม่มีรายการในเดือนนี้')}</li>`
    }</ul>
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
    action: `<a href="${formOf(origin)}?language=${language}">${say('Open an account book', 'สร้างบัญชีรายรับ-รายจ่าย')}</a>`,
    trials: [
      button(say('New session', 'เซสชันใหม่'), `NEW_TOKEN|${query.get('token') || token}`),
      button(say('Session ended', 'เซสชันหมดอายุ'), 'ERROR|0301'),
      button(say('Something went wrong', 'เกิดข้อผิดพลาด'), 'ERROR|9999'),
    ].join('\n'),
  });
};

const form = (call: Call) => {
  const {language, say} = languageOf(call);
  const address = formOf(call.origin);
  return screen({
    language,
    title: say('Account book', 'บัญชีรายรับ-รายจ่าย'),
    leave: `<a href="${address}/wallet" aria-label="${say('Back', 'กลับ')}">${arrow}</a>`,
    main: `<p>${say(
      "Keep your shop's money apart from your own. Send this form to open an account book for it.",
      'แยกเงินของร้านออกจากเงินส่วนตัว ส่งแบบฟอร์มนี้เพื่อสร้างบัญชีของร้าน',
    )}</p>`,
    action: `<a href="${address}/sent">${say('Send', 'ส่ง')}</a>`,
    trials: `<a href="${address}/wallet">${say('Show my answers', 'ดูคำตอบของฉัน')}</a>`,
  });
};

/** What the client shows of the service: documents, pictures, and the web applications that talk to it. */
export const pages: Operations = {
  'GET /mobile/terms/*': open(() => terms),
  'GET /mobile/views/point/term/*': open(() => terms),
  'GET /mobile/views/img/*': open(({rest}) => picture(rest)),
  'POST /mobile/views/img/*': open(({rest}) => picture(rest)),
  'POST /api/v1/wallet/img/default_branch': open(() => picture('branch')),
  'GET /portal/points': open(points),
  'GET /portal/merchant': open(registration),
  'GET /portal/done': open(redeemed),
  'GET /portal/registered': open(registered),
  'GET /bookkeeping/*': open(books),
  'GET /bookkeeping/api/entries': open(() => ok({entries: []})),
  'GET /bookkeeping/news': open(() => ok()),
  'GET /bookkeeping/form': open(form),
  'GET /bookkeeping/form/wallet': open(() => html('Account book', '<div>WalletId</div>')),
  'GET /bookkeeping/form/sent': open(() => html('Account book', '<div>บัญชีรายรับ-รายจ่ายของคุณพร้อมใช้งานแล้ว</div>')),
};
