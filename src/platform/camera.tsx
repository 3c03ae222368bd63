/*
 * Shows the back camera through Expo and passes on the codes it reads, converted by `scannedCode`.
 * The parent takes pictures through the handle in `ref`.
 */
import {CameraView} from 'expo-camera';
import {useImperativeHandle, useRef} from 'react';
import {StyleSheet} from 'react-native';
import type {CameraProps} from './camera.types';
import {scannedCode} from './codes';

export function Camera({onCode, formats = [], onReady, onFailure, ref}: CameraProps) {
  const view = useRef<CameraView>(null);
  // Made anew at each render, which does no harm: the view is looked up only when `capture` is
  // called.
  useImperativeHandle(ref, () => ({
    capture: async () => {
      const picture = await view.current?.takePictureAsync();
      if (!picture) throw new Error('The camera is not ready');
      return picture.uri;
    },
  }));
  return (
    <CameraView
      ref={view}
      style={StyleSheet.absoluteFill}
      facing="back"
      mute
      barcodeScannerSettings={{barcodeTypes: [...formats]}}
      onBarcodeScanned={onCode && (({data, type}) => onCode(scannedCode(data, type)))}
      onCameraReady={onReady}
      onMountError={onFailure}
    />
  );
}
