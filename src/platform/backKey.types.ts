/** Says whether the press is handled; the handlers before it are then not asked. */
export type BackKeyHandler = () => boolean;

export interface BackKey {
  /** The newest handler is asked first. Gives the function that takes it away again. */
  subscribe(handler: BackKeyHandler): () => void;
}
