import type {User} from './records';
import type {Reply} from './reply';
import type {Secret} from './secrets';

/** Marks a field of a scripted reply that is to reach the client encrypted. */
export const secret = (value: string): Secret => ({$secret: value});

/**
 * How a request is answered in place of the usual way. `fields` and `delay` alone leave the operation as it is;
 * all others replace it, unless `books` is set: then the operation runs first and only its reply is lost.
 */
export interface Script {
  /** The whole reply. */
  body?: Reply;
  /** The usual reply with these fields in place of its own. */
  fields?: object;
  /** The body as it stands, JSON or not. */
  raw?: string;
  status?: number;
  headers?: Record<string, string>;
  /** Answers with a 307 to this address. */
  redirect?: string;
  /** Never answers. */
  silence?: boolean;
  books?: boolean;
  /** Milliseconds until the answer leaves. */
  delay?: number;
  /** How often the script holds; always, when left out. */
  times?: number;
}

export interface LoggedRequest {
  method: string;
  path: string;
  query: string;
  headers: Record<string, string>;
  body: unknown;
  /** The encrypted fields of the body, opened. */
  secrets: Record<string, string>;
}

/** A user with `balance` as text in baht. */
type UserView = Omit<User, 'balance'> & {balance: string};

export interface SandboxControl {
  /** Scripts the answers of a path, as "/mobile/user" or "PUT /mobile/user". The newest script of a path holds. */
  answer(path: string, answer: Reply | Script): Promise<void>;
  clearAnswers(): Promise<void>;
  /** All requests since the start or the last reset, oldest first. */
  requests(path?: string): Promise<LoggedRequest[]>;
  /** Back to the state at start: people, logins, scripts and the log of requests. */
  reset(): Promise<void>;
  user(phone: string): Promise<UserView>;
  balance(phone: string): Promise<string>;
  /** Changes a user, as `change('0812345678', {balance: '10.00', isMerchant: true})`. */
  change(phone: string, changes: Partial<UserView>): Promise<void>;
}

/** Steers a sandbox from any process, by its address. */
export const controlSandbox = (url: string): SandboxControl => {
  const send = async (method: string, path: string, body?: unknown) => {
    const response = await fetch(`${url}/sandbox${path}`, {method, body: JSON.stringify(body)});
    const text = await response.text();
    if (!response.ok) throw new Error(`The sandbox refused ${method} ${path}: ${text}`);
    return JSON.parse(text);
  };
  const user = (phone: string): Promise<UserView> => send('GET', `/users/${phone}`);
  return {
    answer: (path, answer) => send('POST', '/answers', {path, script: 'res_code' in answer ? {body: answer} : answer}),
    clearAnswers: () => send('DELETE', '/answers'),
    requests: (path = '') => send('GET', `/requests?path=${encodeURIComponent(path)}`),
    reset: () => send('POST', '/reset'),
    user,
    balance: async phone => (await user(phone)).balance,
    change: (phone, changes) => send('PATCH', `/users/${phone}`, changes),
  };
};
