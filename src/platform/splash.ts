import {hide, preventAutoHideAsync} from 'expo-splash-screen';

// The phone would take its own picture away while the client still has none.
preventAutoHideAsync();

/** The client has something to show. */
export const endSplash = hide;
