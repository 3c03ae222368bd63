/*
 * Hands the text to Android's own toast, with its short duration.
 */
import {ToastAndroid} from 'react-native';
import type {Toast} from './toast.types';

export const toast: Toast = {short: text => ToastAndroid.show(text, ToastAndroid.SHORT)};
