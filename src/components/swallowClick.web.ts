/** A browser reports a click after every drag of the mouse that ends on the element where it began. */
export const swallowClick = () => {
  const swallow = (event: MouseEvent) => event.stopPropagation();
  addEventListener('click', swallow, true);
  setTimeout(() => removeEventListener('click', swallow, true));
};
