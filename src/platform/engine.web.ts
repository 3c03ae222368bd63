/** The engine of Safari, and of every browser on an iPhone. */
export const isWebKit = navigator.vendor.startsWith('Apple');
