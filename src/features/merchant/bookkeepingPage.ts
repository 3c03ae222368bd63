import {Headers} from '@/api/headers';
import type {Position} from '@/platform/geolocation';
import {settings} from '@/platform/settings';
import {system} from '@/platform/system';

const {bookkeepingUrl, formHost} = settings;
const origin = new URL(bookkeepingUrl).origin;

/** Only the application itself may renew the token, end the session or close the page. */
export const isBookkeeping = (sender: string) => sender === origin;

export const startAddress = (token: string, language: string, isFormFinished = false) =>
  `${bookkeepingUrl}/?token=${encodeURIComponent(token)}&language=${language}${isFormFinished ? '&afterGoogleForm=1' : ''}`;

/** Runs in the pages: tells the application whose books and whose phone it is, and notices when the form has been sent. */
export const pageScript = (walletId: string, uniqueId: string, position?: Position) => {
  const {x_platform, x_mobile_unique_id, x_latitude, x_longitude} = Headers.key;
  const headers = {
    [x_platform]: system.os,
    [x_mobile_unique_id]: uniqueId,
    ...(position && {[x_latitude]: String(position.latitude), [x_longitude]: String(position.longitude)}),
  };
  const given = JSON.stringify({origin, formHost, walletId, headers}).replaceAll('<', '\\u003c');
  return `
const given = ${given};
if (location.hostname === given.formHost) {
  const shows = text => Array.from(document.querySelectorAll('div')).some(part => part.innerHTML.includes(text));
  if (shows('บัญชีรายรับ-รายจ่ายของคุณพร้อมใช้งานแล้ว')) ReactNativeWebView.postMessage('FINISH_GOOGLEFORM');
  else if (shows('WalletId')) ReactNativeWebView.postMessage('BACK_GOOGLEFORM');
} else if (pageOrigin === given.origin) {
  window.walletId = given.walletId;
  const {open} = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (method, address) {
    open.apply(this, arguments);
    if (!String(address).startsWith('/bookkeeping/api/')) return;
    for (const name in given.headers) this.setRequestHeader(name, given.headers[name]);
  };
}`;
};
