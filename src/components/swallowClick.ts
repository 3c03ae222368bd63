/** Keeps the end of a drag from pressing what lies under the pointer. Phones tell the two apart by themselves. */
export const swallowClick = () => {};
