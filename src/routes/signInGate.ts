type Gate = (path: readonly string[], open: () => void) => void;

let gate: Gate = (_path, open) => open();

/** Only the route table, which lies above this room, knows what exists for signed-in people alone. */
export const provideSignInGate = (given: Gate) => {
  gate = given;
};

/** Runs `open`, which leads to that path: after a sign-in where it takes one. */
export const passSignInGate: Gate = (path, open) => gate(path, open);
