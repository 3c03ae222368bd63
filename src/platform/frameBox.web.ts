/** Lays a fixed element over the client: over what can be seen of its phone frame, where it stands in one. */
export function coverClient(element: HTMLElement): () => void {
  const place = () => {
    const frame = document.getElementById('phone-frame');
    const box = frame?.getBoundingClientRect();
    const {left = 0, width = innerWidth} = box ?? {};
    const top = Math.max(0, box?.top ?? 0);
    const bottom = Math.min(innerHeight, box?.bottom ?? innerHeight);
    Object.assign(element.style, {
      left: `${left}px`,
      top: `${top}px`,
      width: `${width}px`,
      height: `${bottom - top}px`,
      borderRadius: frame ? getComputedStyle(frame).borderRadius : '',
    });
  };
  place();
  // The frame is drawn anew after the event.
  const placeSoon = () => setTimeout(place, 50);
  const listeners = new AbortController();
  const {signal} = listeners;
  addEventListener('resize', placeSoon, {signal});
  addEventListener('scroll', place, {capture: true, signal});
  return () => listeners.abort();
}
