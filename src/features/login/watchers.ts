/*
 * Pairs action types with the worker generators that serve them and with the API object those
 * workers call. An action carries the input, the worker sends it through its API, and the reply
 * comes back as further actions. The entries are grouped by the state module that defines their
 * types.
 */
import {AgentApi} from '@/api/services/agent';
import {CryptoApi} from '@/api/services/crypto';
import {deviceApi} from '@/api/services/device';
import {loginApi} from '@/api/services/login';
import {AgentTypes} from '@/state/agent';
import {CryptoTypes} from '@/state/crypto';
import {DeviceTypes} from '@/state/device';
import {LoginTypes} from '@/state/login';
import {type Watcher, watch} from '@/workflow/watch';
import {agentResendOTP, agentVerify, createNewPin} from './agentWorkers';
import {CryptoExchange, TestCrypto} from './cryptoWorkers';
import {deviceCheckChange, deviceCheckVersion, deviceRegister, deviceVerify} from './deviceWorkers';
import {fingerprintAuthen, fingerprintDelete, fingerprintLogin, login, loginResendOTP, logOutRequest} from './workers';

/**
 * The API in an entry has to fit the first parameter of its worker, as deviceApi does for
 * deviceVerify. loginResendOTP stands with loginApi because it sends through it, although it reads
 * and stores device state.
 */
export const watchers: readonly Watcher[] = [
  watch(LoginTypes.LOGIN_REQUEST, login, loginApi),
  watch(LoginTypes.LOGIN_FINGERPRINT_LOGIN_REQUEST, fingerprintLogin, loginApi),
  watch(LoginTypes.LOGIN_FINGERPRINT_AUTHEN_REQUEST, fingerprintAuthen, loginApi),
  watch(LoginTypes.LOGIN_FINGERPRINT_DELETE_REQUEST, fingerprintDelete, loginApi),
  watch(LoginTypes.LOGIN_OTP_REQUEST, loginResendOTP, loginApi),
  watch(LoginTypes.LOG_OUT, logOutRequest, loginApi),

  watch(CryptoTypes.CRYPTO_REQUEST, CryptoExchange, CryptoApi),
  watch(CryptoTypes.TEST_REQUEST, TestCrypto, CryptoApi),

  watch(DeviceTypes.DEVICE_CHECK_VERSION, deviceCheckVersion, deviceApi),
  watch(DeviceTypes.DEVICE_CHECK_CHANGE_REQUEST, deviceCheckChange, deviceApi),
  watch(DeviceTypes.DEVICE_VERIFY_REQUEST, deviceVerify, deviceApi),
  watch(DeviceTypes.DEVICE_REGISTER_REQUEST, deviceRegister, deviceApi),

  watch(AgentTypes.AGENT_VERIFY_REQUEST, agentVerify, AgentApi),
  watch(AgentTypes.AGENT_SET_PIN_REQUEST, createNewPin, AgentApi),
  watch(AgentTypes.AGENT_OTP_REQUEST, agentResendOTP, AgentApi),
];
