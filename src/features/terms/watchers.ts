/*
 * Ties action types of the terms slice to the generators that handle them and to the API object
 * each generator gets as its first argument. The table only declares these pairs; what is sent and
 * stored is decided in the workers module.
 */
import {termandconditionAPI} from '@/api/services/termandcondition';
import {TermandconditionTypes} from '@/state/termandcondition';
import {type Watcher, watch} from '@/workflow/watch';
import * as workers from './workers';

const {
  UPDATE_VERSION_TERM_AND_CONDITION,
  UPDATE_VERSION_TERM_AND_CONDITION_BY_TYPE,
  TERM_AND_CONDITION_AND_DATA_CONSENT_GET_LIST,
  TERM_AND_CONDITION_AND_DATA_CONSENT_MERCHANT_GET_LIST,
  TERM_AND_CONDITION_AND_DATA_CONSENT_GET_DETAIL,
  TERM_AND_CONDITION_AND_DATA_CONSENT_UPDATE,
} = TermandconditionTypes;

/**
 * Type and worker on a row must belong together, because the worker reads fields of that very
 * action, such as groupName or term_type.
 */
export const watchers: readonly Watcher[] = [
  watch(UPDATE_VERSION_TERM_AND_CONDITION, workers.updateVersionTermandCondition, termandconditionAPI),
  watch(UPDATE_VERSION_TERM_AND_CONDITION_BY_TYPE, workers.updateVersionTermAndConditionByType, termandconditionAPI),
  watch(TERM_AND_CONDITION_AND_DATA_CONSENT_GET_LIST, workers.getListTermandconAndDataconsent, termandconditionAPI),
  watch(
    TERM_AND_CONDITION_AND_DATA_CONSENT_MERCHANT_GET_LIST,
    workers.getListTermandconAndDataconsentMerchant,
    termandconditionAPI,
  ),
  watch(TERM_AND_CONDITION_AND_DATA_CONSENT_GET_DETAIL, workers.getDetailTermandconAndDataconsent, termandconditionAPI),
  watch(TERM_AND_CONDITION_AND_DATA_CONSENT_UPDATE, workers.updateTermandconAndDataconsent, termandconditionAPI),
];
