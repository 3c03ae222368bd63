/*
 * Joins the tables of all domains into one, keyed by method and path, and finds the entry for a
 * request. Where two tables have the same key, the one spread later wins, so their order matters.
 */
import {bills} from './domains/bills';
import {cashcard} from './domains/cashcard';
import {consents} from './domains/consents';
import {history} from './domains/history';
import {inbox} from './domains/inbox';
import {loans} from './domains/loans';
import {login} from './domains/login';
import {merchant} from './domains/merchant';
import {pages} from './domains/pages';
import {pins} from './domains/pins';
import {points} from './domains/points';
import {profile} from './domains/profile';
import {register} from './domains/register';
import {requestToPay} from './domains/requestToPay';
import {sampleReplies} from './domains/samples';
import {shops} from './domains/shops';
import {topup} from './domains/topup';
import {transfer} from './domains/transfer';
import type {Operation, Operations} from './service';

/** Everything that the service can be asked. A new domain adds its table here. */
export const operations: Operations = {
  ...login,
  ...pins,
  ...register,
  ...profile,
  ...consents,
  ...inbox,
  ...history,
  ...transfer,
  ...requestToPay,
  ...shops,
  ...topup,
  ...bills,
  ...loans,
  ...cashcard,
  ...points,
  ...merchant,
  ...pages,
  ...sampleReplies,
};

/**
 * Picked out once at loading; entries added to the table later would not be found as wildcards.
 */
const wildcards = Object.entries(operations).filter(([name]) => name.endsWith('*'));

/** The operation that answers a request, and what stood in place of its "*". */
export const findOperation = (method: string, path: string): {operation: Operation; rest: string} | undefined => {
  const name = `${method} ${path}`;
  // An exact name goes before a wildcard that would also fit.
  const exact = operations[name];
  if (exact) return {operation: exact, rest: ''};
  for (const [pattern, operation] of wildcards) {
    const start = pattern.slice(0, -1);
    if (name.startsWith(start)) return {operation, rest: decodeURIComponent(name.slice(start.length))};
  }
  return undefined;
};
