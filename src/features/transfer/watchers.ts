import {transferApi} from '@/api/services/transfer';
import {TransferTypes} from '@/state/transfer';
import {type Watcher, watch} from '@/workflow/watch';
import {getPrefixes, transfer, transferInfoTest, transferInfoTestPin, transferScanPin, transferVerify} from './workers';

export const watchers: readonly Watcher[] = [
  watch(TransferTypes.TRANSFER_TEST_INFO, transferInfoTest, transferApi),
  watch(TransferTypes.TRANSFER_PIN, transferInfoTestPin, transferApi),
  watch(TransferTypes.TRANSFER_SCAN_PIN, transferScanPin, transferApi),
  watch(TransferTypes.TRANSFER_REQUEST_GET_PREFIXES, getPrefixes, transferApi),
  watch(TransferTypes.TRANSFER_REQUEST, transfer, transferApi),
  watch(TransferTypes.TRANSFER_VERIFY_REQUEST, transferVerify, transferApi),
];
