import type {User} from './records';
import type {Reply} from './reply';
import type {World} from './world';

/** A document or a picture. */
export interface Page {
  type: string;
  content: string | Uint8Array;
}

export interface Call {
  world: World;
  /** The fields sent, the encrypted ones already opened. */
  body: Record<string, unknown>;
  /** A field of the body as text, "" when it was not sent. */
  text(field: string): string;
  query: URLSearchParams;
  /** The address of the service, as the client knows it. */
  origin: string;
  /** What stood in place of the "*" of the path. */
  rest: string;
  /** The device's identifier, "" while the client has not told it. */
  device: string;
  token: string;
  /** What the client is shown in: "TH" or "EN". */
  language: string;
}

export interface MemberCall extends Call {
  user: User;
}

export interface Operation {
  /** Only for a logged-in user. */
  forMembers: boolean;
  /** The request fields that must come encrypted, when they come. */
  secrets: string[];
  answer(call: Call): Reply | Page;
}

/** Operations by "METHOD path"; a path may end in "*". */
export type Operations = Record<string, Operation>;

export const ok = (fields: object = {}): Reply => ({res_code: '0000', res_desc: 'Success', ...fields});

/** An operation that needs no login. */
export const open = (answer: (call: Call) => Reply | Page, secrets: string[] = []): Operation => ({
  forMembers: false,
  secrets,
  answer,
});

/** An operation of a logged-in user. */
export const member = (answer: (call: MemberCall) => Reply | Page, secrets: string[] = []): Operation => ({
  forMembers: true,
  secrets,
  answer: call => answer({...call, user: call.world.userOfToken(call.token)}),
});
