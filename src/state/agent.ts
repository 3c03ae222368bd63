import {defineSlice, noResult, type Result, reset, store} from './defineSlice';
import type {RootState} from './root';

interface AgentState extends Result {
  phone_no: string;
  /** The new PIN, until its repetition has been compared with it. */
  pin: string;
  /** The server has taken the new PIN. */
  pinsuccess: boolean;
  verify_token?: string;
  reference?: string;
}

export const {
  initial: INITIAL_STATE,
  types: AgentTypes,
  actions: AgentActions,
  reducer: AgentReducer,
} = defineSlice<AgentState, {otp: string}>()({
  initial: {...noResult, phone_no: '', pin: '', pinsuccess: false},
  rows: {
    agentStorePin: [['pin'], store],
    agentSetPinRequest: [['pin'], store, noResult],
    agentStoreToken: [['phone_no', 'verify_token', 'reference'], store],
    agentVerifyRequest: [['otp'], noResult],
    agentOtpRequest: [[], noResult],
    agentSuccess: [[], {success: true}],
    agentError: [['error_message', 'error_code'], store],
    agentClear: [[], reset],
    agentSetPinSuccess: [[], {pinsuccess: true}],
  },
});

/** An agent's first login is verified with what the device check has left. */
export const getAgentVerifyParams = ({device: {mobileNo, verify_token, reference}}: RootState) => ({
  phone_no: mobileNo,
  verify_token,
  reference,
});
