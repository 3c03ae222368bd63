import {post} from '../client';
import {Paths} from '../paths';
import type {Text, Value} from './fields';

type Redemption = {
  transaction_datetime: string;
  customer_name: string;
  wallet_id: string;
  redeem_to: string;
  rop_no: string;
  point: string;
  transaction_ref: string;
};

export const rewardApi = {
  rewardRopRedeem: (
    firstname: Text,
    lastname: Text,
    phone_no: Text,
    email: Text,
    tm_refno: Text,
    rp_ropno: Text,
    point: Value,
  ) => post<Redemption>(Paths.reward.redeem_rop, {firstname, lastname, phone_no, email, tm_refno, rp_ropno, point}),
};
