import {describe, expect, test} from 'vitest';
import {defineSlice, noResult, type Result, reset, store} from './defineSlice';

interface PotState extends Result {
  size: number;
  label?: string;
  content: Record<string, number>;
}

const initial: PotState = {...noResult, size: 1, content: {}};

const pot = defineSlice<PotState, {otp: string; hint?: string}>()({
  initial,
  rows: {
    potStore: [['size', 'label'], store],
    potStoreContent: [['content'], store],
    potRequest: [['size', 'otp', 'hint'], noResult],
    potWeighPEA: [[]],
    potError: [['error_message', 'error_code'], store],
    potGrow: [['size'], (state, {size}) => ({...state, size: state.size + size}), {success: true}],
    Clear: [[], reset],
  },
});
const {potStore, potStoreContent, potRequest, potWeighPEA, potError, potGrow, Clear} = pot.actions;

describe('creators', () => {
  test('name the type after themselves', () => {
    const store: 'POT_STORE_CONTENT' = pot.types.POT_STORE_CONTENT;
    const weigh: 'POT_WEIGH_PEA' = potWeighPEA().type;
    expect([store, weigh, Clear().type]).toEqual(['POT_STORE_CONTENT', 'POT_WEIGH_PEA', 'CLEAR']);
  });

  test('leave out what is not given, and keep null and empty values', () => {
    expect(potError('No')).toStrictEqual({type: 'POT_ERROR', error_message: 'No'});
    expect(potRequest(undefined, '')).toStrictEqual({type: 'POT_REQUEST', otp: ''});
  });

  test('take the right arguments only', () => {
    const otp: string = potRequest(2, '123456').otp;
    expect(otp).toBe('123456');
    // @ts-expect-error a text is no size
    potStore('2');
    // @ts-expect-error the one-time password is missing
    potRequest(2);
    // @ts-expect-error no reply fills it, so it must be there
    potRequest(2, undefined);
    // @ts-expect-error one too many
    expect(potStore(2, 'jam', true)).toStrictEqual({type: 'POT_STORE', size: 2, label: 'jam'});
    // @ts-expect-error no such type
    expect(pot.types.POT_STOER).toBeUndefined();
  });
});

test('creators take from a reply what has their names, and the rest as the slice begins', () => {
  const reply: {label?: string; size?: number; balance?: string} = {label: 'jam', balance: '5'};
  expect(potStore.from(reply)).toStrictEqual({type: 'POT_STORE', size: 1, label: 'jam'});
  expect(potRequest.from({...reply, otp: '1', hint: undefined})).toStrictEqual({
    type: 'POT_REQUEST',
    size: 1,
    otp: '1',
  });
  // @ts-expect-error the reply knows no label
  potStore.from({size: 2});
  // @ts-expect-error a text is no size
  potStore.from({size: '2', label: ''});
  // @ts-expect-error no slice begins with a one-time password, so it must be there
  potRequest.from({...reply, otp: undefined, hint: ''});
});

test('rows that do not fit the state are type errors', () => {
  const define = defineSlice<PotState, {otp: string}>();
  // @ts-expect-error an argument that nobody has declared
  define({initial, rows: {potStore: [['sise']]}});
  // @ts-expect-error the state has no field for the one-time password
  define({initial, rows: {potVerify: [['otp'], store]}});
  // @ts-expect-error a field that the state does not have
  define({initial, rows: {potVerify: [[], {success: true, seize: 1}]}});
  // @ts-expect-error a slice without result fields
  defineSlice<{open: boolean}>()({initial: {open: false}, rows: {lidRequest: [[], noResult]}});
});

describe('the reducer', () => {
  const run = (...actions: {type: string}[]) => actions.reduce(pot.reducer, pot.reducer(undefined, {type: 'START'}));

  test('starts with the initial state and returns to it', () => {
    expect(run()).toBe(initial);
    expect(run(potStore(3, 'jam'), Clear())).toBe(initial);
  });

  test('leaves the slice as it is for other types and for rows without effects', () => {
    const state = run(potStore(3, 'jam'));
    expect(pot.reducer(state, {type: 'constructor'})).toBe(state);
    expect(pot.reducer(state, potWeighPEA())).toBe(state);
  });

  test('applies the effects from left to right', () => {
    expect(run(potStore(3), potGrow(4))).toStrictEqual({...initial, size: 7, success: true});
  });

  test('removes a field when its argument is missing, and replaces records whole', () => {
    expect(run(potStore(3, 'jam'), potStore(4))).toStrictEqual({...initial, size: 4});
    expect(run(potStoreContent({plum: 1}), potStoreContent({pear: 2})).content).toEqual({pear: 2});
  });

  test('ignores who waits for the outcome', () => {
    expect(run({...potStore(3), meta: {request: 1}} as {type: string})).toStrictEqual({...initial, size: 3});
  });
});
