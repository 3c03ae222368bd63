/** Where the focus last was in each scene. */
const places = new WeakMap<Element, HTMLElement>();

addEventListener('focusin', ({target}) => {
  const scene = target instanceof HTMLElement && target.closest('main');
  if (scene && scene !== target) places.set(scene, target);
});

// One function for all: a scene that is come back to takes it once.
const letGo = ({currentTarget}: Event) => {
  if (currentTarget instanceof Element) currentTarget.removeAttribute('tabindex');
};

/**
 * Leads the keyboard and the screen reader to the scene that has come to the front: to its beginning or, on the way
 * back, to where they were. A field that has taken the focus by itself keeps it.
 */
export const bringFocus = (id: string) => {
  const scene = document.getElementById(id);
  if (!scene) return;
  const {activeElement} = document;
  // In a low window the page itself may have been scrolled.
  if (activeElement && scene.contains(activeElement)) {
    const bottom = scrollY + activeElement.getBoundingClientRect().bottom;
    return scrollTo(0, Math.max(0, bottom - innerHeight));
  }
  const place = places.get(scene);
  if (place?.isConnected) return place.focus({preventScroll: true});
  scrollTo(0, 0);
  scene.tabIndex = -1;
  scene.focus({preventScroll: true});
  // Otherwise it would take the focus with each click, and the arrow keys would scroll nothing.
  scene.addEventListener('blur', letGo, {once: true});
  scene.addEventListener('pointerdown', letGo, {once: true});
};
