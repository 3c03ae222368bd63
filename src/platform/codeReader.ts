/** Whether the camera can be asked for codes yet. Phones read them by themselves. */
export const useCodeReader = () => true;
