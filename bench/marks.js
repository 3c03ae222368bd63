// Runs in the page before anything else. Notes, by the page's own clock, when a text first stands there, a button can
// be pressed, a request leaves, or a finger comes down.
globalThis.marks = {at: {}, wanted: new Set(), buttons: new Set(['LOGIN']), longestFrame: 0};

(() => {
  const {at, wanted, buttons} = globalThis.marks;

  /** Whether a finger in its middle would meet the button: nothing lies over it. */
  const isFree = button => {
    const {left, top, width, height} = button.getBoundingClientRect();
    return button.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  };
  const canPress = name =>
    [...document.querySelectorAll('button, [role=button]')].some(
      button => button.textContent === name && isFree(button),
    );
  const note = (names, isThere) => {
    for (const name of names) {
      if (!isThere(name)) continue;
      at[name] = performance.now();
      names.delete(name);
    }
  };

  let last = performance.now();
  const look = () => {
    const now = performance.now();
    globalThis.marks.longestFrame = Math.max(globalThis.marks.longestFrame, now - last);
    last = now;
    note(wanted, text => document.body?.textContent.includes(text));
    note(buttons, canPress);
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);

  const send = globalThis.fetch;
  globalThis.fetch = (input, init) => {
    at[new URL(String(input), location.href).pathname] = performance.now();
    return send(input, init);
  };

  addEventListener('pointerdown', () => (at.press = performance.now()), true);
})();
