import {LoanApi} from '@/api/services/loan';
import {LoanTypes} from '@/state/loan';
import {type Watcher, watch} from '@/workflow/watch';
import {getLoanAccountList} from './workers';

export const watchers: readonly Watcher[] = [watch(LoanTypes.REQUEST_LOAN_ACCOUNT, getLoanAccountList, LoanApi)];
