/** Tells the browser, and with it screen readers and translators, the language of the texts. Phones ask nothing. */
export const setPageLanguage = (_code: string) => {};
