type Gate = (path: readonly string[], open: () => void) => void;

let gate: Gate = (_path, open) => open();

/** Called by the navigation, which knows the routes for signed-in users, and which this room can't import. */
export const provideSignInGate = (given: Gate) => {
  gate = given;
};

/** Runs `open`, which opens the path, after a sign-in if the path needs one. */
export const passSignInGate: Gate = (path, open) => gate(path, open);
