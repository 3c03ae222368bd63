import type {StatusBar} from './statusBar.types';

// The layouts leave room for a bar; a page keeps that room, as the frame's upper edge.
export const statusBar: StatusBar = {height: () => 20, setStyle: () => {}};
