/*
 * Answers the network's questions from a record that a test can change. The fields are read anew
 * at each call, so a change counts from the next question on.
 */
import type {Network} from './network.types';

export type {NetworkState} from './network.types';

export const networkFake = {
  isConnected: true,
  /** Undefined makes the queries fail. */
  ipAddress: '10.0.0.7' as string | undefined,
  ipv4Address: '10.0.0.4' as string | undefined,
};

const told = async (address: string | undefined) => {
  if (address === undefined) throw new Error('No address');
  return address;
};

export const network: Network = {
  state: async () => ({isConnected: networkFake.isConnected}),
  ipAddress: () => told(networkFake.ipAddress),
  ipv4Address: () => told(networkFake.ipv4Address),
};
