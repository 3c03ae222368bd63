/** Lays a fixed element over the client: over its phone frame where it stands in one, else over the page. */
export function coverClient(element: HTMLElement): () => void {
  const place = () => {
    const frame = document.getElementById('phone-frame')?.getBoundingClientRect();
    const {left, top, width, height} = frame ?? {left: 0, top: 0, width: innerWidth, height: innerHeight};
    Object.assign(element.style, {left: `${left}px`, top: `${top}px`, width: `${width}px`, height: `${height}px`});
  };
  place();
  // The frame is drawn anew after the event.
  const placeSoon = () => setTimeout(place, 50);
  addEventListener('resize', placeSoon);
  return () => removeEventListener('resize', placeSoon);
}
