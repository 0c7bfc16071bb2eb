type Gate = (path: readonly string[], open: () => void) => void;

let gate: Gate = (_path, open) => open();

/** The navigation provides the gate: it knows which routes need a session, and this room can't import it. */
export const provideSignInGate = (given: Gate) => {
  gate = given;
};

/** Calls `open` at once, or after a sign-in if the path needs one. */
export const passSignInGate: Gate = (path, open) => gate(path, open);
