import type {ViewStyle} from 'react-native';
import {sizes} from '@/theme/styles';

/** Corners, border colour and light shadow that cards and labelled buttons share. */
export const cardLook = (): ViewStyle => ({
  borderRadius: sizes.br3,
  borderColor: '#e1e8ee',
  boxShadow: '0 0 1px rgba(0, 0, 0, 0.2)',
});
