// counted, since a screen may open before the one below has stopped showing its secret
let secrets = 0;

/** Error reports come without a screenshot while a secret is visible. Returns a function for when it no longer is. */
export function keepScreenOutOfReports() {
  secrets += 1;
  return () => {
    secrets -= 1;
  };
}

export const isScreenSecret = () => secrets > 0;
