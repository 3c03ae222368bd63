import type {Host} from './host.types';

// Phones hand their properties to the root component themselves.
export const host: Host = {properties: {}, firstLocale: process.env.EXPO_PUBLIC_LOCALE};
