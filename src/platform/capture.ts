import {captureRef} from 'react-native-view-shot';
import type {Capture} from './capture.types';

export const capture: Capture = {
  // A phone has them from the start.
  prepare: () => {},
  view: view => captureRef(view, {format: 'png', quality: 0.9, result: 'base64'}),
};
