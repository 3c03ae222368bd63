import {AccessibilityInfo} from 'react-native';
import type {Toast} from './toast.types';

// iOS has no toasts, and what they tell here answers the back key, which it lacks as well.
export const toast: Toast = {short: text => AccessibilityInfo.announceForAccessibility(text)};
