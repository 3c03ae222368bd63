/*
 * Turns a picture by running one animated value from 0 to 1 and mapping it to an angle: 0.25 gives
 * 90 degrees. Without `autoStart` nothing starts it and the picture stands still. Unmounting or
 * changing either flag stops the running animation.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing, type ImageSourcePropType, type ImageStyle, Platform, type StyleProp} from 'react-native';

interface RotateImageProps {
  source: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  autoStart?: boolean;
  loop?: boolean;
}

const TURN = 1200;

/** A picture that turns about its centre. */
export function RotateImage({source, style, autoStart = false, loop = false}: RotateImageProps) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!autoStart) return;
    // Linear easing keeps the speed even where one loop meets the next.
    const once = Animated.timing(turn, {
      toValue: 1,
      duration: TURN,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    const turning = loop ? Animated.loop(once) : once;
    turning.start();
    return () => turning.stop();
  }, [turn, autoStart, loop]);

  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '360deg']});
  return <Animated.Image source={source} style={[style, {transform: [{rotate}]}]} />;
}
