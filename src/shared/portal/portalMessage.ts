import type {PortalWebMessage} from '@/state/records';

/** What a page has said. Whatever is no message has no type. */
export const readMessage = (text: string): PortalWebMessage => {
  try {
    const message: unknown = JSON.parse(text);
    return typeof message === 'object' && message ? message : {};
  } catch {
    return {};
  }
};

/** The page's token travels in a header: as a part of the address it would be seen by whoever the page leads to. */
export const portalSource = (address: string): {address: string; headers?: Record<string, string>} => {
  if (!URL.canParse(address)) return {address};
  const url = new URL(address);
  const token = url.searchParams.get('request_token');
  if (token === null) return {address};
  url.searchParams.delete('request_token');
  return {address: url.href, headers: {'x-request-token': token}};
};
