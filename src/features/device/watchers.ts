/*
 * Pairs the agent requests for verifying, setting a PIN and getting an OTP with their workers and
 * the agent API.
 */
import {AgentApi} from '@/api/services/agent';
import {AgentTypes} from '@/state/agent';
import {type Watcher, watch} from '@/workflow/watch';
import {agentResendOTP, agentVerify, createNewPin} from './workers';

export const watchers: Watcher[] = [
  watch(AgentTypes.AGENT_VERIFY_REQUEST, agentVerify, AgentApi),
  watch(AgentTypes.AGENT_SET_PIN_REQUEST, createNewPin, AgentApi),
  watch(AgentTypes.AGENT_OTP_REQUEST, agentResendOTP, AgentApi),
];
