import {watchers as billpayment} from '@/features/billpayment/watchers';
import {watchers as device} from '@/features/device/watchers';
import {watchers as favorite} from '@/features/favorite/watchers';
import {watchers as loan} from '@/features/loan/watchers';
import {watchers as login} from '@/features/login/watchers';
import {watchers as merchant} from '@/features/merchant/watchers';
import {watchers as pin} from '@/features/pin/watchers';
import {profileWatchers} from '@/features/profile/profileWorkers';
import {watchers as services} from '@/features/profile/workers';
import {watchers as transfer} from '@/features/transfer/watchers';
import type {Watcher} from '@/workflow/watch';

/** The workers of the features. Each brings its own rows. */
export const featureWatchers: readonly Watcher[] = [
  ...login,
  ...merchant,
  ...device,
  ...pin,
  ...profileWatchers,
  ...services,
  ...transfer,
  ...favorite,
  ...billpayment,
  ...loan,
];
