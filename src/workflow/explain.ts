/**
 * Tells in development why a request has failed, which the user's message doesn't say. `why` names fields, and never says
 * what they hold.
 */
export const explain = (type: string, why: unknown) => {
  if (process.env.NODE_ENV === 'development') console.error(`${type}:`, why);
};
