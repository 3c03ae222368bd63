import {useState} from 'react';
import {useStore} from 'react-redux';
import {SlipScreen} from '@/slips/SlipScreen';
import type {RootState} from '@/state/root';
import type {Movement} from './movement';

/** The end of a movement. Its receipt stays as it is while the store is emptied on the way out. */
export function MovementSlip({slip}: Movement) {
  const store = useStore<RootState>();
  const [state] = useState(store.getState);
  return <SlipScreen {...slip.show(state)} />;
}
