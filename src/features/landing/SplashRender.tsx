/*
 * Fills the screen with a picture and moves on to the version scene after a fixed time.
 */
import {useEffect} from 'react';
import {Image} from 'react-native';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';

/**
 * In milliseconds.
 */
const SHOWN_FOR = 1000;

/** The picture that the client starts with. */
export function SplashRender() {
  // The cleanup keeps a splash that was left early from opening the next scene later.
  useEffect(() => {
    const timer = setTimeout(() => router.open(SceneKeys.selectVersion), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  return <Image source={pictures.splash} style={{width: '100%', height: '100%', resizeMode: 'cover'}} />;
}
