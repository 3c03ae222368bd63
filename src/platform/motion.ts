/*
 * Answers at once whether motion is unwanted, from two flags that a first query fills and the
 * system's events keep current. A flag stays false until its query answers, and also when that
 * fails.
 */
import {AccessibilityInfo} from 'react-native';
import type {Motion} from './motion.types';

let isReduced = false;
let isRead = false;

const setReduced = (asked: boolean) => {
  isReduced = asked;
};
const setRead = (reading: boolean) => {
  isRead = reading;
};
AccessibilityInfo.isReduceMotionEnabled().then(setReduced, () => {});
AccessibilityInfo.isScreenReaderEnabled().then(setRead, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
AccessibilityInfo.addEventListener('screenReaderChanged', setRead);

export const motion: Motion = {isUnwanted: () => isReduced || isRead};
