import {login} from './domains/login';
import {profile} from './domains/profile';
import type {Operation, Operations} from './service';

const operations: Operations = {...login, ...profile};

const wildcards = Object.entries(operations).filter(([name]) => name.endsWith('*'));

/** The operation that answers a request, and what stood in place of its "*". */
export const findOperation = (method: string, path: string): {operation: Operation; rest: string} | undefined => {
  const name = `${method} ${path}`;
  const exact = operations[name];
  if (exact) return {operation: exact, rest: ''};
  for (const [pattern, operation] of wildcards) {
    const start = pattern.slice(0, -1);
    if (name.startsWith(start)) return {operation, rest: decodeURIComponent(name.slice(start.length))};
  }
  return undefined;
};
