/*
 * Shows a native map that begins around one place and moves whenever it is given another target.
 * The start and the moves share the same span, so a move to a target also restores the zoom that
 * the user may have changed.
 */
import {useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';
import NativeMap, {Marker} from 'react-native-maps';
import type {Position} from './geolocation.types';
import {type MapViewProps, MOVE} from './mapView.types';
import {motion} from './motion';

/** A map that fills its box. */
export function MapView({title, start, span, target, markers, markerPicture}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  // The deltas are the full extent in degrees: a latitude span of 0.02 around 13.75 reaches from
  // about 13.74 to 13.76.
  const around = ({latitude, longitude}: Position) => ({
    latitude,
    longitude,
    latitudeDelta: span.latitude,
    longitudeDelta: span.longitude,
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another target moves the map
  useEffect(() => {
    // This also runs after the first drawing, so a target given from the beginning soon replaces
    // `start`. Where motion is unwanted, a duration of 0 makes the map jump.
    if (target) map.current?.animateToRegion(around(target), motion.isUnwanted() ? 0 : MOVE);
  }, [target]);
  return (
    <NativeMap
      ref={map}
      aria-label={title}
      initialRegion={around(start)}
      showsUserLocation
      showsMyLocationButton={false}
      toolbarEnabled={false}
      style={StyleSheet.absoluteFill}
    >
      {markers.map((coordinate, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: several may stand at one place
        <Marker key={place} coordinate={coordinate} image={markerPicture} anchor={{x: 0.5, y: 1}} tappable={false} />
      ))}
    </NativeMap>
  );
}
