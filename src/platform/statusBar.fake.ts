import type {StatusBar} from './statusBar.types';

export const statusBar: StatusBar = {height: () => 20, setStyle: () => {}};
