import type {Device} from './device.types';
import {random} from './random';
import {storage} from './storage';

const KEY = 'deviceId';

const keptId = async () => {
  const kept = await storage.getItem(KEY).catch(() => null);
  if (kept) return kept;
  const id = Array.from(random.randomBytes(8), byte => byte.toString(16).padStart(2, '0')).join('');
  // Where nothing can be stored, the identifier lasts as long as the page.
  await storage.setItem(KEY, id).catch(() => {});
  return id;
};

let id: Promise<string> | undefined;

const [, systemName = 'Browser', systemVersion = ''] =
  /(Firefox|Edg|Chrome|Version)\/(\d+)/.exec(navigator.userAgent) ?? [];

export const device: Device = {
  uniqueId: () => {
    id ??= keptId();
    return id;
  },
  model: () => 'Browser',
  systemName: () => systemName,
  systemVersion: () => systemVersion,
  isTablet: () => false,
};
