interface Size {
  width: number;
  height: number;
}

const FRAME = {width: 390, height: 844};
const WIDEST_PHONE = 500;
const SMALL_PHONE = {width: 360, height: 640};
const SMALLEST_WIDTH = 320;

/**
 * Where the client stands in a browser window: it fills one as narrow as a phone's and is a phone-sized frame in any
 * other. It is never lower than a small phone: in a low window, and in one that the browser's zoom makes so, the page
 * scrolls, and letters keep their size.
 */
export function phoneFrame(page: Size): Size & {framed: boolean} {
  const fills = page.width <= WIDEST_PHONE;
  const room = fills ? page.height : Math.min(page.height, FRAME.height);
  const width = fills
    ? Math.max(page.width, SMALLEST_WIDTH)
    : Math.min(FRAME.width, Math.max(SMALL_PHONE.width, Math.round((room * 9) / 16)));
  const lowest = Math.round((Math.min(width, SMALL_PHONE.width) / SMALL_PHONE.width) * SMALL_PHONE.height);
  const height = Math.max(room, lowest);
  return {width, height, framed: width !== page.width || height !== page.height};
}
