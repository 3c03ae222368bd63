import type {Host} from './host.types';

// In the browser the page's address is the host: ?StartupType=004&locale=EN
const address = new URLSearchParams(location.search);

export const host: Host = {
  properties: {StartupType: address.get('StartupType') ?? undefined},
  firstLocale: address.get('locale') ?? process.env.EXPO_PUBLIC_LOCALE,
};
