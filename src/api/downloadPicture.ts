import {serverAddress} from './client';

const base64 = (bytes: Uint8Array) => btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));

/**
 * Fetches a picture that only a logged-in user gets, by the path that a reply has named, as a data URI. Gives nothing
 * when the server sent none.
 */
export const downloadPicture = async (path: string, token: string): Promise<string | undefined> => {
  const address = serverAddress(path);
  if (address === undefined) return undefined;
  try {
    const response = await fetch(address, {method: 'POST', headers: {Key: token}, redirect: 'error'});
    const bytes = new Uint8Array(await response.arrayBuffer());
    return response.ok && bytes.length > 0 ? `data:image/png;base64,${base64(bytes)}` : undefined;
  } catch {
    return undefined;
  }
};
