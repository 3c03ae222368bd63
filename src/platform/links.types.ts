/** Opens addresses outside the client: web pages, numbers, letters and app stores, and nothing else. */
export interface Links {
  /** Says whether it was opened; never rejects. */
  open(address: string): Promise<boolean>;
}
