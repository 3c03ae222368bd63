import {CameraView} from 'expo-camera';
import {useEffect, useImperativeHandle, useRef} from 'react';
import {StyleSheet} from 'react-native';
import type {CameraProps} from './camera.types';
import {useCodeReader} from './codeReader';
import {scannedCode} from './codes';

export function Camera({onCode, onFailure, ref}: CameraProps) {
  const view = useRef<CameraView>(null);
  const canRead = useCodeReader();
  // In the browser the view holds on to the first function it gets, and a code may be found just as the view goes away.
  const read = useRef(onCode);
  useEffect(() => {
    read.current = onCode;
    return () => {
      read.current = undefined;
    };
  }, [onCode]);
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
      barcodeScannerSettings={{barcodeTypes: ['qr', 'code128']}}
      onBarcodeScanned={canRead && onCode ? ({data, type}) => read.current?.(scannedCode(data, type)) : undefined}
      onMountError={onFailure}
    />
  );
}
