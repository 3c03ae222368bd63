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
import {AuthenTypes} from '@/state/authen';
import {StartupTypes} from '@/state/startup';
import type {Watcher} from '@/workflow/watch';
import {endSession, logout, startup} from './workers';

/** Every action that starts a worker. Each feature brings its own rows. */
export const watchers: readonly Watcher[] = [
  [StartupTypes.STARTUP, startup],
  [AuthenTypes.AUTHEN_LOGOUT, logout],
  [AuthenTypes.AUTHEN_CLEAR, endSession],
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
