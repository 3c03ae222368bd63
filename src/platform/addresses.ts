const OPENED = new Set(['http:', 'https:', 'tel:', 'mailto:', 'market:', 'itms-apps:', 'itms-appss:']);

/** The number as it may be dialled: digits and a leading "+". Codes that reprogram a phone ("*21*...#") are no number. */
export function dialable(number: string): string | undefined {
  const plain = number.replace(/[\s().-]/g, '');
  return /^\+?[0-9]+$/.test(plain) ? plain : undefined;
}

/**
 * The address as it may be handed to the system: a web page, a number, a letter or an app store. Parsed before it is
 * judged, since a browser too drops the blanks and line breaks that would hide a scheme.
 */
export function openable(address: string): string | undefined {
  let url: URL;
  try {
    url = new URL(address);
  } catch {
    return undefined;
  }
  if (!OPENED.has(url.protocol)) return undefined;
  if (url.protocol !== 'tel:') return url.href;
  const number = dialable(url.pathname);
  return number && `tel:${number}`;
}
