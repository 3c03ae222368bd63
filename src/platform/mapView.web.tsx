/*
 * Draws a map in the browser with Leaflet, inside a section that React renders. The first effect
 * makes the map once the section exists and puts it into state; the render that follows lets the
 * other effects move it to the target, lay the markers and draw the user's dot. Each of those
 * waits for the map and cleans up its own layer, so a new list of markers leaves the map and the
 * dot alone.
 */
import {Asset} from 'expo-asset';
import {
  circleMarker,
  control,
  icon,
  type Map as LeafletMap,
  latLngBounds,
  layerGroup,
  map,
  marker,
  tileLayer,
} from 'leaflet';
import {useEffect, useRef, useState} from 'react';
import type {Position} from './geolocation.types';
import {mapRules} from './mapRules.web';
import {type MapViewProps, MOVE} from './mapView.types';
import {motion} from './motion';
import {settings} from './settings';

const pointOf = ({latitude, longitude}: Position): [number, number] => [latitude, longitude];

/** A map that fills its box. */
export function MapView({title, start, span, target, user, markers, markerPicture}: MapViewProps) {
  const box = useRef<HTMLElement>(null);
  const [shown, setShown] = useState<LeafletMap>();
  // The span is halved to each side: 0.02 by 0.04 degrees around 13, 100 gives the corners 12.99,
  // 99.98 and 13.01, 100.02.
  const around = ({latitude, longitude}: Position) =>
    latLngBounds(
      [latitude - span.latitude / 2, longitude - span.longitude / 2],
      [latitude + span.latitude / 2, longitude + span.longitude / 2],
    );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the map is made once
  useEffect(() => {
    if (!box.current) return;
    const made = map(box.current, {zoomControl: false, attributionControl: false}).fitBounds(around(start));
    const {tiles, credit} = settings.map;
    if (tiles) tileLayer(tiles, {maxZoom: 19, attribution: credit}).addTo(made);
    if (credit) control.attribution({position: 'topleft', prefix: false}).addTo(made);
    setShown(made);
    // Leaflet refuses an element that still holds a map, so the old one must go before the effect
    // can run on it again.
    return () => {
      made.remove();
    };
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another target moves the map
  useEffect(() => {
    if (!shown || !target) return;
    // Leaflet counts in seconds, so the 350 milliseconds of MOVE become 0.35.
    if (motion.isUnwanted()) shown.fitBounds(around(target), {animate: false});
    else shown.flyToBounds(around(target), {duration: MOVE / 1000});
  }, [shown, target]);
  useEffect(() => {
    if (!shown) return;
    const {uri, width, height} = Asset.fromModule(markerPicture);
    // A picture without known measures counts as 32 by 40, which puts the anchor at 16, 40: the
    // middle of its lower edge.
    const size: [number, number] = [width ?? 32, height ?? 40];
    const look = icon({iconUrl: uri, iconSize: size, iconAnchor: [size[0] / 2, size[1]]});
    const places = markers.map(place => marker(pointOf(place), {icon: look, interactive: false, keyboard: false}));
    const layer = layerGroup(places).addTo(shown);
    return () => {
      layer.remove();
    };
  }, [shown, markers, markerPicture]);
  useEffect(() => {
    if (!shown || !user) return;
    const look = {radius: 8, color: 'white', weight: 2, fillColor: '#1A73E8', fillOpacity: 1, interactive: false};
    const dot = circleMarker(pointOf(user), look).addTo(shown);
    return () => {
      dot.remove();
    };
  }, [shown, user]);

  return (
    <>
      <style href="map" precedence="default">
        {mapRules}
      </style>
      <section ref={box} aria-label={title} style={{position: 'absolute', inset: 0, zIndex: 0}} />
    </>
  );
}
