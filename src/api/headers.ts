/*
 * Names the request headers and works out, once on loading, the set that the client copies into
 * its own map and changes there.
 */
import {settings} from '@/platform/settings';
import {system} from '@/platform/system';

const key = {
  authorization: 'Authorization',
  accept: 'Accept',
  content_type: 'Content-Type',
  cache_control: 'Cache-Control',
  x_access_token: 'x-access-token',
  x_mobile_unique_id: 'x-mobile-unique-id',
  x_platform: 'x-platform',
  x_latitude: 'x-latitude',
  x_longitude: 'x-longitude',
  x_ip_address: 'x-ip-address',
  x_language: 'x-language',
} as const;

/**
 * A missing credential stays the falsy value it is, instead of turning into "Basic " with nothing
 * behind it.
 */
const value = {
  json: 'application/json',
  noCache: 'no-cache',
  basicAuthen: settings.basicCredential && `Basic ${settings.basicCredential}`,
} as const;

export const Headers = {
  key,
  value,
  /** What every request carries from the start. */
  default: {
    [key.accept]: value.json,
    [key.content_type]: value.json,
    [key.cache_control]: value.noCache,
    [key.authorization]: value.basicAuthen,
    [key.x_platform]: system.os,
  },
} as const;
