/*
 * Asks Expo for the connection and the address; a connection that it doesn't know counts as none.
 */
import {getIpAddressAsync, getNetworkStateAsync} from 'expo-network';
import type {Network} from './network.types';

export type {NetworkState} from './network.types';

const address = async () => {
  const found = await getIpAddressAsync();
  return found === '0.0.0.0' ? '' : found;
};

export const network: Network = {
  state: async () => ({isConnected: (await getNetworkStateAsync()).isConnected ?? false}),
  ipAddress: address,
  ipv4Address: address,
};
