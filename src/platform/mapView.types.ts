import type {ImageRequireSource} from 'react-native';
import type {Position} from './geolocation.types';

export interface MapViewProps {
  /** What the map shows, for screen readers. */
  title: string;
  /** The middle of the map at first. */
  start: Position;
  /** How much of the map is in sight, in degrees, whenever the client moves it. */
  span: {latitude: number; longitude: number};
  /** The map moves there whenever another record is handed in. */
  target?: Position;
  /** Where the user is. Phones find that out by themselves. */
  user?: Position;
  markers: readonly Position[];
  /** A bundled one; its lower end stands on the place. */
  markerPicture: ImageRequireSource;
}

/** How long a move takes, in milliseconds. */
export const MOVE = 350;
