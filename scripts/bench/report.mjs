const median = (numbers) => numbers.toSorted((a, b) => a - b)[numbers.length >> 1];

const short = (number) => String(Number(number.toFixed(number < 10 ? 2 : 0)));

/** Prints the middle one of the runs and their spread. The bench fails when it is over its limit. */
export function report(text, numbers, limit) {
  const middle = median(numbers);
  const spread = numbers.length > 1 ? ` (${short(Math.min(...numbers))} to ${short(Math.max(...numbers))})` : '';
  const isOver = middle > limit;
  const verdict = limit ? `; ${isOver ? 'OVER THE LIMIT of' : 'limit'} ${limit}` : '';
  console.log(`${short(middle).padStart(7)} ${text}${spread}${verdict}`);
  if (isOver) process.exitCode = 1;
}

/** Fails the bench unless the list is empty. */
export function check(fault, found) {
  if (found.length === 0) return;
  console.log(`${fault}: ${found.join(', ')}`);
  process.exitCode = 1;
}
