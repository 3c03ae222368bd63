import type {Network} from './network.types';

export type {NetworkState} from './network.types';

// A page can't see its own address, and asking a stranger's server for it would tell that server who is here.
const address = async () => '';

export const network: Network = {
  state: async () => ({isConnected: navigator.onLine}),
  ipAddress: address,
  ipv4Address: address,
};
