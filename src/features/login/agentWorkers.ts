import type {AgentApi} from '@/api/services/agent';
import {storeAccount} from '@/shared/account/account';
import {AgentActions, getAgentVerifyParams} from '@/state/agent';
import {AuthenActions} from '@/state/authen';
import {worker} from '@/workflow/worker';
import {storeDeviceToken} from './deviceWorkers';

type Api = typeof AgentApi;

const results = {success: AgentActions.agentSuccess, error: AgentActions.agentError};

/** Checks the one-time password that was sent to an agent at the first login. */
export function* agentVerify(api: Api, action: ReturnType<typeof AgentActions.agentVerifyRequest>) {
  yield* worker(action, {
    send: state => {
      const {verify_token, reference} = getAgentVerifyParams(state);
      return api.verify(verify_token, reference, action.otp);
    },
    ...results,
  });
}

export function* agentResendOTP(api: Api, action: ReturnType<typeof AgentActions.agentOtpRequest>) {
  yield* worker(action, {
    send: state => {
      const {verify_token, reference} = getAgentVerifyParams(state);
      return api.resendOTP(verify_token, reference);
    },
    store: reply => [storeDeviceToken(reply), AgentActions.agentStoreToken.from(reply)],
    ...results,
  });
}

/** Gives an agent the first PIN, and opens the session with it. The server expects the digits unsealed here. */
export function* createNewPin(api: Api, action: ReturnType<typeof AgentActions.agentSetPinRequest>) {
  yield* worker(action, {
    send: state => api.createPin(getAgentVerifyParams(state).phone_no, action.pin),
    store: reply => [...storeAccount(reply), AuthenActions.authenStoreWalletId.from(reply), AgentActions.agentClear()],
    success: AgentActions.agentSetPinSuccess,
    error: AgentActions.agentError,
  });
}
