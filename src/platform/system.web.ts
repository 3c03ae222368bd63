/*
 * Takes the platform from the settings, with a fixed version for each.
 */
import {settings} from './settings';
import type {System} from './system.types';

const os = settings.platform;

export const system: System = {
  os,
  version: os === 'ios' ? '17.0' : 34,
  select: choices => choices[os],
};
