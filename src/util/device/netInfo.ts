import {type NetworkState, network} from '@/platform/network';
import {system} from '@/platform/system';

const ownAddress = () => (system.os === 'ios' ? network.ipAddress() : network.ipv4Address());

export const NetInfo = {
  /** The device's address in its network; "" when it can't be told. Never rejects. */
  getIpAddress: (): Promise<string> => ownAddress().catch(() => ''),
  getLocalIPAddress(callback: (address: string) => void) {
    NetInfo.getIpAddress().then(callback);
  },
  fetchConnection(callback: (state: NetworkState) => void) {
    network.state().then(callback, () => callback({isConnected: false}));
  },
};
