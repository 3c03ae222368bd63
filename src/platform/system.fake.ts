import type {System} from './system.types';

/** Tests set `os` and `version` on the object itself. */
export const system: System = {
  os: 'android',
  version: 34,
  select: choices => choices[system.os],
};
