/*
 * Answers the wallet client's requests, and lets tests change those answers and the state behind
 * them. `serve` opens the encrypted fields, logs the request, runs the operation unless a script
 * stands in for it, and seals a JSON reply for the device. `control` works on the same scripts,
 * log and world, so what it sets shows in the requests that follow. Both hand back an `Answer` and
 * leave the writing of the response to their caller.
 */
import type {IncomingMessage} from 'node:http';
import {setTimeout as wait} from 'node:timers/promises';
import type {LoggedRequest, Script} from './control';
import {baht, satang} from './money';
import {findOperation} from './operations';
import {Refusal, type Reply} from './reply';
import {decrypt, KeyRing} from './secrets';
import {type Call, ok, type Page} from './service';
import {World} from './world';

export interface Answer {
  status: number;
  headers: Record<string, string>;
  content: string | Uint8Array;
}

type Fields = Record<string, unknown>;

const EXCHANGE = '/mobile/e2e/exchange';

/**
 * Gives a shallow copy, so that counting down a script's `times` doesn't touch the value passed
 * in. Null, text, numbers and a missing body become an empty record.
 */
const record = (value: unknown): Fields => (typeof value === 'object' && value !== null ? {...value} : {});

const json = (value: unknown, status = 200): Answer => ({
  status,
  headers: {'Content-Type': 'application/json; charset=utf-8'},
  content: JSON.stringify(value),
});

/**
 * Joins the bytes before decoding, as a Thai character may be split between two parts. An empty
 * body gives undefined, since JSON.parse would throw on it; malformed JSON makes the promise
 * reject.
 */
const readBody = async (request: IncomingMessage): Promise<unknown> => {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part);
  const text = Buffer.concat(parts).toString('utf8');
  return text === '' ? undefined : JSON.parse(text);
};

/** The language that the address of the client's page asks for, as in "?locale=TH". */
const firstLanguage = (page = '') => (URL.canParse(page) && new URL(page).searchParams.get('locale')) || 'EN';

/** The wallet service, with a second entrance through which tests steer it. */
export class WalletServer {
  private readonly keys = new KeyRing();
  private world = new World();
  private scripts: {path: string; script: Script}[] = [];
  private log: LoggedRequest[] = [];

  /** Gives nothing when the request is to stay without an answer. */
  async serve(request: IncomingMessage, {search, searchParams}: URL, path: string): Promise<Answer | undefined> {
    const {method = 'GET'} = request;
    const headers = Object.fromEntries(Object.entries(request.headers).map(([name, value]) => [name, String(value)]));
    const device = headers['x-mobile-unique-id'] ?? '';
    const token = headers['x-access-token'] || headers['x-request-token'] || headers.key || '';
    // A language chosen in the settings wins over the one in the page's address.
    const language = this.world.languages.get(device) ?? firstLanguage(headers.referer);
    const body = await readBody(request);
    const found = findOperation(method, path);
    // Opened before logging, so that tests find the plain values in the log. A field that can't be
    // opened is only noted here; `operate` refuses it later, after the login check.
    const {secrets, unreadable} = this.openSecrets(record(body), found?.operation.secrets ?? [], device, token);
    this.log.push({method, path, query: search, headers, body, secrets});

    // Kept as a function, because a scripted answer may have to leave the operation undone.
    const operate = (): Reply | Page => {
      try {
        if (path === EXCHANGE) return this.exchange(record(body), device);
        if (!found) throw new Refusal('9999', `Unknown operation: ${method} ${path}`);
        // After a restart the keys are gone too: what a client must hear is that it is logged out.
        if (found.operation.forMembers) this.world.userOfToken(token);
        if (unreadable) throw new Refusal('9999', `The field ${unreadable} is not encrypted as agreed`);
        // The opened values replace the encrypted ones of the same name.
        const fields: Fields = {...record(body), ...secrets};
        const text: Call['text'] = name => String(fields[name] ?? '');
        const {world} = this;
        return found.operation.answer({
          world,
          body: fields,
          text,
          query: searchParams,
          origin: `http://${headers.host}`,
          rest: found.rest,
          device,
          token,
          language,
        });
      } catch (error) {
        // Only a refusal becomes a reply to the client; any other error makes `serve` reject.
        if (!(error instanceof Refusal)) throw error;
        return {res_code: error.code, res_desc: language === 'TH' ? error.thai : error.message, ...error.fields};
      }
    };

    const script = this.takeScript(method, path) ?? {};
    const known = found || path === EXCHANGE;
    // A script with nothing but a delay, headers or extra fields leaves this undefined, so the
    // operation runs and its reply is adjusted.
    const replaced = script.body ?? script.raw ?? script.status ?? script.redirect ?? script.silence;
    // With `books` the operation takes effect although its reply is replaced: `silence` and
    // `books` together carry out a transfer whose answer never arrives.
    let reply = replaced === undefined || script.books ? operate() : ok();
    await wait(script.delay ?? 0);
    if (script.silence) return undefined;
    if (script.redirect) return {status: 307, headers: {Location: script.redirect}, content: ''};
    if (script.body) reply = script.body;
    // `res_code` tells a reply from a page: replies are sealed as JSON, pages go out as they are.
    // An unknown path gives 404 unless a script replaced its answer.
    const answer: Answer =
      'res_code' in reply
        ? json(this.keys.seal({...reply, ...script.fields}, device, token), known || replaced !== undefined ? 200 : 404)
        : {status: 200, headers: {'Content-Type': reply.type}, content: reply.content};
    // The script's status, headers and raw content come last, so they win over what was worked out
    // above.
    return {
      status: script.status ?? answer.status,
      headers: {...answer.headers, ...script.headers},
      content: script.raw ?? answer.content,
    };
  }

  async control(request: IncomingMessage, {searchParams}: URL, path: string): Promise<Answer> {
    // Browsers name the page that sends: any that stands open on this machine could.
    if (request.headers.origin) return json({error: 'Web pages do not steer the sandbox'}, 403);
    const body = record(await readBody(request));
    const [, collection, phone = ''] = path.split('/');
    switch (`${request.method} ${collection}`) {
      case 'POST answers':
        // Put in front, because `takeScript` takes the first match: the newest script for a path
        // hides the older ones.
        this.scripts.unshift({path: String(body.path), script: record(body.script)});
        return json({});
      case 'DELETE answers':
        this.scripts = [];
        return json({});
      case 'GET requests': {
        // Matches a bare path or a method and path, as in "GET /a"; without it the whole log is
        // given.
        const wanted = searchParams.get('path');
        return json(this.log.filter(({method, path}) => !wanted || wanted === path || wanted === `${method} ${path}`));
      }
      case 'POST reset':
        // The sessions go with the old world, so users must log in again. The key ring stays.
        this.world = new World();
        this.scripts = [];
        this.log = [];
        return json({});
      case 'GET users': {
        const user = this.world.user(phone);
        return json({...user, balance: baht(user.balance)});
      }
      case 'PATCH users': {
        const user = this.world.user(phone);
        // The balance comes in baht and is kept in satang, so its converted form is assigned last.
        // Without a balance the last argument is false, which Object.assign ignores.
        Object.assign(user, body, 'balance' in body && {balance: satang(String(body.balance))});
        return json({});
      }
      default:
        return json({error: 'No such control'}, 404);
    }
  }

  private exchange({public_key}: Fields, device: string) {
    try {
      this.keys.exchange(String(public_key), device);
    } catch {
      // Turns any failure of the exchange into a refusal, which `operate` can answer.
      throw new Refusal('9999', 'The public key is not valid');
    }
    return ok({public_key: this.keys.publicKey});
  }

  private openSecrets(body: Fields, names: string[], device: string, token: string) {
    const sent = names.filter(name => body[name] !== undefined);
    const secrets: Record<string, string> = {};
    // A request without secret fields needs no key, so none is unwrapped for it.
    const requestKey = sent.length > 0 ? this.keys.unwrap(String(body.key), device, token) : undefined;
    for (const name of sent) {
      const plain = requestKey && decrypt(String(body[name]), requestKey);
      // Stops at the first field that has no usable key or can't be decrypted. An empty text that
      // was decrypted properly passes, as only undefined counts as failure.
      if (plain === undefined) return {secrets, unreadable: name};
      secrets[name] = plain;
    }
    return {secrets};
  }

  private takeScript(method: string, path: string) {
    const held = this.scripts.find(({path: scripted}) => scripted === path || scripted === `${method} ${path}`);
    if (held?.script.times !== undefined) {
      // With `times` 2 the first request leaves 1, and the second leaves 0 and removes the script,
      // though it still applies to that request. Without `times` a script stays until it is
      // deleted or the world is reset.
      held.script.times -= 1;
      if (held.script.times <= 0) this.scripts = this.scripts.filter(other => other !== held);
    }
    return held?.script;
  }
}
