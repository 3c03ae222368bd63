/** The moves that controls of the kit make by themselves. */
export interface Moves {
  /** Leaves the scene for the one before it. */
  pop(): void;
  popMain(): void;
  backToCashCardRoot(): void;
  loginButton(): void;
  addFavorite(): void;
  openForgotPin(): void;
  openRegisterDone(): void;
  openShopDetails(): void;
  /** Resets the scenes to the PIN login. */
  resetToLoginPin(): void;
  /** The user has to stay for now: no button of a bar may lead away. */
  isHeld(): boolean;
  /** Whether a back press on the shown scene asks about logging out. */
  canLogout(): boolean;
}

const stay = () => {};

/** The kit stands below the navigation, which puts its own moves here at start. */
export let moves: Moves = {
  pop: stay,
  popMain: stay,
  backToCashCardRoot: stay,
  loginButton: stay,
  addFavorite: stay,
  openForgotPin: stay,
  openRegisterDone: stay,
  openShopDetails: stay,
  resetToLoginPin: stay,
  isHeld: () => false,
  canLogout: () => false,
};

export const setMoves = (given: Moves) => {
  moves = given;
};
