/**
 * The base URL of the wallet server. PINs travel there, so anything but https ends the start, except the page's own
 * origin and an explicit test build.
 */
export function serverAddress(configured: string, pageOrigin: string | undefined, allowHttp: boolean): string {
  if (!pageOrigin && configured.startsWith('/')) {
    throw new Error('EXPO_PUBLIC_SERVER_URL must name the wallet server, for example "https://wallet.example/service"');
  }
  const url = new URL(configured, pageOrigin);
  const safe = url.protocol === 'https:' || (url.protocol === 'http:' && (allowHttp || url.origin === pageOrigin));
  if (!safe || url.username || url.password || url.search || url.hash) {
    throw new Error(`EXPO_PUBLIC_SERVER_URL must be a plain https address, not "${configured}"`);
  }
  return url.href.replace(/\/+$/, '');
}
