import type {Device} from './device.types';
import {random} from './random';
import {storage} from './storage';

const KEY = 'deviceId';

const keptId = async () => {
  const kept = await storage.getItem(KEY).catch(() => null);
  // It goes into a header of every request, and one with a damaged text in it is never sent.
  if (kept && /^[0-9a-f]{16}$/.test(kept)) return kept;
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
