import {CameraView} from 'expo-camera';
import {useImperativeHandle, useRef} from 'react';
import {StyleSheet} from 'react-native';
import type {CameraProps} from './camera.types';
import {useCodeReader} from './codeReader';
import {system} from './system';

const typeNames = system.select({
  android: {qr: 'QR_CODE', code128: 'CODE_128'},
  ios: {qr: 'org.iso.QRCode', code128: 'org.iso.Code128'},
});

export function Camera({onCode, ref}: CameraProps) {
  const view = useRef<CameraView>(null);
  const canRead = useCodeReader();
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
      onBarcodeScanned={
        canRead && onCode
          ? ({data, type}) => onCode({data, type: type.includes('128') ? typeNames.code128 : typeNames.qr})
          : undefined
      }
    />
  );
}
