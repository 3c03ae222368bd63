/** Opens addresses outside the client: web pages, numbers, letters and app stores, and nothing else. */
export interface Links {
  canOpen(address: string): Promise<boolean>;
  /** Says whether it was opened; never rejects. */
  open(address: string): Promise<boolean>;
}
