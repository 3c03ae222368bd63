/** What every creator makes: the type, and beside it the creator's named arguments. */
export type Action = {
  type: string;
  /** The request that waits for the outcome of this action's worker. Slices ignore it. */
  meta?: {request: number};
};

/** How the last request of a slice ended. */
export interface Result {
  success: boolean;
  error_message: string;
  /** Missing when a failure came with a message alone. */
  error_code?: string;
}

/** As an effect: forgets how the last request ended. */
export const noResult: Result = {success: false, error_message: '', error_code: ''};

/** Empty texts under the given names, for an initial state or as an effect. */
export const emptyTexts = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, ''])) as Record<Name, string>;

/** An effect that keeps every argument in the field of its name. */
export const store = <State extends Given, Given>(state: State, given: Given): State => ({...state, ...given});

/** An effect that brings back the initial state. */
export const reset = <State>(_state: State, _given: unknown, initial: State): State => initial;

type Names<Fields> = readonly (keyof Fields & string)[];

/** What an action does to its slice: fields to set, or a function of the slice and the action's arguments. */
type Effect<State, Given> = Partial<State> | ((state: State, given: Given, initial: State) => State);

type Row<State, Fields, Args extends Names<Fields>> = readonly [
  args: Args,
  ...effects: Effect<State, Pick<Fields, Args[number]>>[],
];

/** The type of `loginRequest` is "LOGIN_REQUEST": an underscore before each capital that follows a small letter. */
type TypeName<
  Name extends string,
  Before extends string = '',
  Done extends string = '',
> = Name extends `${infer Letter}${infer Rest}`
  ? TypeName<Rest, Letter, `${Done}${Letter extends Lowercase<Letter> ? '' : Break<Before>}${Uppercase<Letter>}`>
  : Done;
type Break<Before extends string> = Before extends Uppercase<Before> ? '' : '_';

const typeName = (creator: string) => creator.replace(/([a-z])([A-Z])/g, '$1_$2').toUpperCase();

/**
 * What a creator takes. Fields that may be missing can be left out at the end; whatever the state stores may be given
 * as undefined, since a reply need not bring it.
 */
type Arguments<State, Fields, Args extends Names<Fields>> = Args extends readonly [
  ...infer Head extends Names<Fields>,
  infer Last extends keyof Fields,
]
  ? undefined extends Fields[Last]
    ? [...Arguments<State, Fields, Head>, Fields[Last]?]
    : {-readonly [I in keyof Args]: Fields[Args[I]] | (Args[I] extends keyof State ? undefined : never)}
  : [];

/** What a record may hold under a creator's names: whatever the state stores may be missing in a reply. */
type Named<State, Fields, Name extends keyof Fields> = Partial<Pick<Fields, Name & keyof State>> &
  Pick<Fields, Exclude<Name, keyof State>>;

interface Creator<State, Fields, Args extends Names<Fields>, Made> {
  (...args: Arguments<State, Fields, Args>): Made;
  /**
   * Takes the arguments by their names from a record, such as a reply. The record's type must know every name; what
   * it does not hold is as the slice begins.
   */
  from<Source extends Named<State, Fields, Args[number]>>(
    source: Source & Record<Exclude<Args[number], keyof Source>, never>,
  ): Made;
}

type Creators<State, Fields, Rows extends Record<string, Names<Fields>>> = {
  [Name in keyof Rows & string]: Creator<
    State,
    Fields,
    Rows[Name],
    Action & {type: TypeName<Name>} & Pick<Fields, Rows[Name][number]>
  >;
};

type Types<Rows> = {[Name in keyof Rows & string as TypeName<Name>]: TypeName<Name>};

/** A field without a value is no field: a slice that was filled and emptied again equals one that never was. */
const withoutAbsent = <T extends object>(record: T): T =>
  Object.values(record).includes(undefined)
    ? (Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T)
    : record;

/**
 * Makes a slice of the store from one row per action: the creator's name, the names of its arguments, and what happens
 * to the slice, from left to right. A row without effects is for workers alone.
 *
 *     deviceRegisterRequest: [['citizenId'], store, noResult],
 *
 * `Extra` types the arguments that the state has no field for, such as a one-time password on its way to a worker.
 */
export const defineSlice =
  <State extends object, Extra extends object = object>() =>
  <const Rows extends Record<string, Names<State & Extra>>>(slice: {
    initial: State;
    rows: {[Name in keyof Rows]: Row<State, State & Extra, Rows[Name]>};
  }) => {
    type Fields = State & Extra;
    const {initial} = slice;
    const given: [string, Row<State, Fields, Names<Fields>>][] = Object.entries(slice.rows);
    const rows = given.map(([name, [args, ...effects]]) => ({name, type: typeName(name), args, effects}));

    const types = Object.fromEntries(rows.map(({type}) => [type, type]));

    const actions: object = Object.fromEntries(
      rows.map(({name, type, args}) => {
        const create = (...values: unknown[]) =>
          withoutAbsent({type, ...Object.fromEntries(args.map((arg, i) => [arg, values[i]]))});
        const beginning: Partial<Fields> = initial;
        const from = (source: Partial<Fields>) => create(...args.map(arg => source[arg] ?? beginning[arg]));
        return [name, Object.assign(create, {from})];
      }),
    );

    const handlers = new Map(
      rows.map(({type, args, effects}) => [
        type,
        (state: State, action: Action) => {
          const given = Object.fromEntries(args.map(arg => [arg, (action as Action & Partial<Fields>)[arg]])) as Fields;
          let next = state;
          for (const effect of effects)
            next = typeof effect === 'function' ? effect(next, given, initial) : {...next, ...effect};
          return withoutAbsent(next);
        },
      ]),
    );

    return {
      initial,
      types: types as Types<Rows>,
      actions: actions as Creators<State, Fields, Rows>,
      reducer: (state: State = initial, action: Action): State => handlers.get(action.type)?.(state, action) ?? state,
    };
  };
