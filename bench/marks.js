// Runs in the page before anything else. Notes, by the page's own clock, when a text first stands there, a request
// leaves, or a finger comes down.
globalThis.marks = {at: {}, wanted: new Set(['LOGIN']), longestFrame: 0};

(() => {
  const {at, wanted} = globalThis.marks;
  let last = performance.now();
  const look = () => {
    const now = performance.now();
    globalThis.marks.longestFrame = Math.max(globalThis.marks.longestFrame, now - last);
    last = now;
    for (const text of wanted) {
      if (!document.body?.textContent.includes(text)) continue;
      at[text] = performance.now();
      wanted.delete(text);
    }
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
