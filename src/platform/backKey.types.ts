/** Says whether the press is handled; the handlers before it are then not asked. */
export type BackKeyHandler = () => boolean;

export interface BackKey {
  /** The newest handler is asked first. Gives the function that takes it away again. */
  subscribe(handler: BackKeyHandler): () => void;
  /** Takes every press, and asks whoever closes the client first where the system allows that. Gives the function that ends it. */
  hold(): () => void;
}
