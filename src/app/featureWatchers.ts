import {watchers as billpayment} from '@/features/billpayment/watchers';
import {watchers as cashcard} from '@/features/cashcard/watchers';
import {watchers as favorite} from '@/features/favorite/watchers';
import {watchers as history} from '@/features/history/watchers';
import {watchers as loan} from '@/features/loan/watchers';
import {watchers as login} from '@/features/login/watchers';
import {watchers as merchant} from '@/features/merchant/watchers';
import {watchers as notification} from '@/features/notification/watchers';
import {watchers as operator} from '@/features/operator/watchers';
import {watchers as payToMerchant} from '@/features/payToMerchant/watchers';
import {watchers as pin} from '@/features/pin/watchers';
import {watchers as point} from '@/features/point/watchers';
import {watchers as profile} from '@/features/profile/watchers';
import {watchers as register} from '@/features/register/watchers';
import {watchers as requestToPay} from '@/features/requestToPay/watchers';
import {watchers as settings} from '@/features/settings/watchers';
import {watchers as shop} from '@/features/shop/watchers';
import {watchers as terms} from '@/features/terms/watchers';
import {watchers as topup} from '@/features/topup/watchers';
import {watchers as transfer} from '@/features/transfer/watchers';
import type {Watcher} from '@/workflow/watch';

/** The workers of the features. Each brings its own rows. */
export const featureWatchers: readonly Watcher[] = [
  ...billpayment,
  ...cashcard,
  ...favorite,
  ...history,
  ...loan,
  ...login,
  ...merchant,
  ...notification,
  ...operator,
  ...payToMerchant,
  ...pin,
  ...point,
  ...profile,
  ...register,
  ...requestToPay,
  ...settings,
  ...shop,
  ...terms,
  ...topup,
  ...transfer,
];
