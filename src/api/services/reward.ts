/*
 * Redeems points through a single request, whose body is limited to a fixed list of fields.
 */
import {pick} from '@/state/pick';
import {post} from '../client';
import {Paths} from '../paths';
import type {Fields} from './fields';

type Redemption = {
  transaction_datetime: string;
  customer_name: string;
  wallet_id: string;
  redeem_to: string;
  rop_no: string;
  point: string;
  transaction_ref: string;
};

/**
 * Both the type of the order and the fields picked from it come from this list.
 */
const redemption = ['firstname', 'lastname', 'phone_no', 'email', 'tm_refno', 'rp_ropno', 'point'] as const;

export const rewardApi = {
  rewardRopRedeem: (order: Fields<typeof redemption>) =>
    post<Redemption>(Paths.reward.redeem_rop, pick(order, ...redemption)),
};
