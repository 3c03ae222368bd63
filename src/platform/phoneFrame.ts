interface Size {
  width: number;
  height: number;
}

const FRAME = {width: 390, height: 844};
const WIDEST_PHONE = 500;

/**
 * Where the client stands in a browser window: it fills one of a phone's shape and is a phone-sized frame in any other.
 * A low window gives a frame that is wider for its height than a long phone, so that texts stay readable.
 */
export function phoneFrame(page: Size): Size & {framed: boolean} {
  if (page.width <= WIDEST_PHONE && page.width <= page.height) return {...page, framed: false};
  const height = Math.min(page.height, FRAME.height);
  const width = Math.min(FRAME.width, Math.max(320, Math.round((height * 9) / 16)));
  return {width, height, framed: true};
}
