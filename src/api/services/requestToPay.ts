/*
 * Sends the requests by which one wallet asks another for money, and by which the asked one pays.
 * Paying takes two calls: the inquiry names the sum and the payee without a PIN, and the
 * confirmation carries the PIN with a reference.
 */
import {pick} from '@/state/pick';
import type {RequestToPayEntry} from '@/state/requestToPay';
import {post} from '../client';
import {Paths} from '../paths';
import type {Fields, Parties, Text, Value} from './fields';

type Request = Parties & {reference_no: string; amount: string; note: string};

type Payment = Parties & {fee: string; amount: string; ref1: string; ref2: string; note: string};

/**
 * Serves twice: it types the argument of requestToPayCreate and names the fields handed to pick. A
 * field added here therefore changes both at once, and "as const" keeps the names literal for the
 * type.
 */
const request = ['payer_wallet', 'amount', 'due_date', 'note', 'editable', 'pin_code', 'key'] as const;

export const RequestToPayApi = {
  requestToPayGetList: () =>
    post<{rtp_request: RequestToPayEntry[]; rtp_payment: RequestToPayEntry[]}>(Paths.requestToPay.list),

  requestToPayGetPayer: (payer_wallet: Text) =>
    post<{payer_name: string; payer_wallet: string}>(Paths.requestToPay.getPayer, {payer_wallet}),

  requestToPayCreate: (asked: Fields<typeof request>) =>
    post<Request & {transaction_datetime: string; due_date: string; editable: boolean}>(
      Paths.requestToPay.create,
      pick(asked, ...request),
    ),

  requestToPayTransactionInquiry: (transaction_id: Text, payee_wallet: Text, amount: Value, note: Text, key: Text) =>
    post<Payment & {reference_no: string}>(Paths.requestToPay.transactionInquiry, {
      transaction_id,
      payee_wallet,
      amount,
      note,
      key,
    }),

  requestToPayTransactionConfirm: (pin_code: Text, reference: Text, key: Text) =>
    post<Payment & {reference: string; transaction_datetime: string; balance: string | number}>(
      Paths.requestToPay.transactionConfirm,
      {pin_code, reference, key},
    ),
};
