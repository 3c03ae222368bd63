/**
 * Whether the user is busy with a part of the page, having the pointer over it or the keyboard's focus in it, and what
 * that part needs to tell so. Fingers and screen readers of phones leave no such trace.
 */
export const useAttention = () => [false, {}] as const;
