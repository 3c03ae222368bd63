/** The origin of the page that the client runs in; none on a phone. */
export const pageOrigin: string | undefined = undefined;
