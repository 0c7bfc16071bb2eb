const GAP = 1;

/** The start and length of each amount's arc, in degrees. A gap follows each arc that isn't empty. */
export function ringSlices(amounts: number[]) {
  const total = amounts.reduce((sum, amount) => sum + amount, 0);
  const free = 360 - GAP * amounts.filter(Boolean).length;
  let end = 0;
  return amounts.map((amount) => {
    const start = end;
    const sweep = total ? (amount / total) * free : 0;
    end += sweep + (amount ? GAP : 0);
    return { start, sweep };
  });
}
