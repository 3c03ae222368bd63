import {settings} from '@/platform/settings';

const parse = (address: string): URL | undefined => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

const originOf = (address: string): string | undefined => parse(address)?.origin;

/** Whether a page may be given tokens and may ask things of the client: one of the service's own. */
export const isServicePage = (address: string): boolean => {
  const origin = originOf(address);
  return origin !== undefined && [settings.serverUrl, ...settings.pageOrigins].map(originOf).includes(origin);
};

/** The address of a page as it may be shown inside the client; nothing when it is no page, or comes unprotected. */
export const pageAddress = (address: string): string | undefined => {
  const url = parse(address);
  if (!url || url.username || url.password) return undefined;
  return url.protocol === 'https:' || (url.protocol === 'http:' && isServicePage(address)) ? url.href : undefined;
};

/**
 * Whether what a page of the origin says counts while the address is open: it does for the address's own origin, and
 * for other hosts that are named. A frame may have moved on to anywhere.
 */
export const speaksFor = (address: string, origin: string, otherHosts: readonly string[]): boolean => {
  const page = parse(address);
  const sender = parse(origin);
  if (!page || !sender) return false;
  return sender.origin === page.origin || (sender.protocol === page.protocol && otherHosts.includes(sender.hostname));
};

/** The address of a picture from elsewhere; nothing when it is none that may be fetched. */
export const pictureAddress = (address = ''): string | undefined =>
  /^https?:\/\//i.test(address) ? address : undefined;
