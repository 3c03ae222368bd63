import {captureRef} from 'react-native-view-shot';
import type {Capture} from './capture.types';

export const capture: Capture = {
  view: view => captureRef(view, {format: 'png', quality: 0.9, result: 'base64'}),
};
