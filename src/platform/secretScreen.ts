let secrets = 0;

/**
 * Error reports carry a picture of the screen: not while a secret can be read on it. Returns what ends it. One screen
 * may open before the one below has ended it, so they are counted.
 */
export function keepScreenOutOfReports() {
  secrets += 1;
  return () => {
    secrets -= 1;
  };
}

export const isScreenSecret = () => secrets > 0;
