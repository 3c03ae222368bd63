/*
 * Checks which predicates of the response codes hold for a given code.
 */
import {expect, test} from 'vitest';
import * as responseCodes from './responseCodes';

/**
 * Everything but the two tables is taken for a predicate, so another export that is no function
 * would make the test throw.
 */
const {RESPONSE_CODE: _codes, PROBLEM: _problems, ...predicates} = responseCodes;

// Each row lists all the predicates that hold, in alphabetical order. A new predicate matching
// "9003", say, fails that row until its name is added.
test.each([
  ['0000', ['isSuccess']],
  ['000', ['isSuccess']],
  ['00000', []],
  [' 0000', []],
  ['', []],
  [undefined, []],
  ['0301', ['isExpiredToken']],
  ['0223', ['isExpiredToken', 'isUserStatusLock']],
  ['0247', ['isUserLock']],
  ['CLIENT_ERROR', ['clientError', 'isExpiredToken', 'validateProblemClient']],
  ['SERVER_ERROR', ['isExpiredToken', 'serverError', 'validateProblemClient']],
  ['TIMEOUT_ERROR', ['timeoutError']],
  ['NETWORK_ERROR', ['networkError']],
  ['9000', ['isThirdPartyForceBackMain']],
  ['9003', ['isAccountError', 'isThirdPartyForceBackMain']],
  ['9006', ['isRequestOverLimit', 'isThirdPartyForceBackMain']],
  ['9007', ['isThirdPartyForceBackMain', 'isWorngEntryOTP']],
  ['9008', []],
  ['wp4', ['isCountWrongPin']],
  ['wp5', []],
  ['WP1', []],
  ['200', ['isMembership']],
  ['0200', []],
])('the code "%s" means %j', (code, expected) => {
  const meanings = Object.entries(predicates).filter(([, holds]) => holds(code));
  expect(meanings.map(([name]) => name).sort()).toEqual(expected);
});
