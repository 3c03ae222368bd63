import {Linking, Platform} from 'react-native';
import {dialable} from './addresses';
import type {Phone} from './phone.types';

export const phone: Phone = {
  call: (number, ask = true) => {
    const plain = dialable(number);
    // A device that can't make calls has nothing to tell that its user doesn't know.
    if (plain) Linking.openURL(`${ask && Platform.OS === 'ios' ? 'telprompt' : 'tel'}:${plain}`).catch(() => {});
  },
};
