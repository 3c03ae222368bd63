/*
 * Finds out on opening whether the camera may be used and keeps the answer as state. Android puts
 * its own question first, while other systems begin with a check of the status. A status that is
 * not yet authorized goes to `prompt`, which either asks the system or shows an alert, and
 * `settle` stores the outcome.
 */
import {useEffect, useState} from 'react';
import {alert} from '@/platform/alert';
import type {PermissionStatus} from '@/platform/permissions.types';
import {system} from '@/platform/system';
import {PermissionResponses, Permissions, PermissionTypes} from '@/util/device/permissions';
import {PermissionsAndroid} from '@/util/device/permissionsAndroid';
import {moves} from './moves';

const {authorized, denied, undetermined} = PermissionResponses;
const REASON = 'This app wants to change your device settings. Use Camera for take a photo';
/** A question that the system fails to ask is put again this often. */
const ATTEMPTS = 3;

/** Asks for the camera when the scanner opens, and tells whether it may be used. */
export const useScannerPermission = () => {
  const [answer, setAnswer] = useState<'none yet' | 'granted' | 'refused'>('none yet');
  useEffect(() => {
    // The answers come later, when the scanner may have closed; they must then neither set state
    // nor open an alert.
    let isOpen = true;
    const settle = (status?: PermissionStatus) => {
      if (isOpen) setAnswer(status === authorized ? 'granted' : 'refused');
    };
    const check = () => Permissions.check(PermissionTypes.camera);
    // A request that fails settles without a status, which counts as refused.
    const request = () => Permissions.request(PermissionTypes.camera).then(settle, () => settle());

    const prompt = (status: PermissionStatus) => {
      if (!isOpen) return;
      // Denied leads to an alert that points to the settings. Undetermined gets an explanation
      // first on Android, and the system's own question at once elsewhere.
      const explains = status === denied || (status === undetermined && system.os === 'android');
      if (!explains) return void request();
      // Settled before the alert, because opening the settings brings no answer back here. An
      // undetermined status stays 'none yet' until the request has ended.
      if (status === denied) settle(status);
      alert.show(
        'Make payment even simpler',
        'Allow access to your camera so we can help make a transaction even faster',
        [
          {text: 'Cancel', style: 'cancel', onPress: () => moves.pop()},
          status === undetermined
            ? {text: 'OK', onPress: request}
            : {text: 'Settings', onPress: () => Permissions.openSettings()},
        ],
      );
    };
    const start = async () => {
      const status = await check();
      if (status === authorized) settle(status);
      else prompt(status);
    };

    const askAndroid = (attempt = 1) =>
      PermissionsAndroid.requestCamera(REASON, start, async error => {
        // With three attempts, a failure of the first or second asks again, and a failure of the
        // third settles as refused.
        if (error !== undefined) return attempt < ATTEMPTS && isOpen ? askAndroid(attempt + 1) : settle();
        const status = await check();
        if (status === denied || status === undetermined) prompt(status);
        else settle(status);
      });
    if (system.os === 'android') askAndroid();
    else start();
    return () => {
      isOpen = false;
    };
  }, []);
  return answer;
};
