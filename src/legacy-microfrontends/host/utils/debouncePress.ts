/** Lets the first of several rapid calls through. Make the function once, not at each drawing. */
export function debouncePress<Values extends unknown[]>(handler: (...values: Values) => void, quietTime = 500) {
  let isResting = false;

  return (...values: Values) => {
    if (isResting) return;
    isResting = true;
    setTimeout(() => (isResting = false), quietTime);
    handler(...values);
  };
}
