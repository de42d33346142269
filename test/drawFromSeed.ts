/** The same luck in every test and every crawl, so that what one of them finds can be found again. */
export function drawFromSeed(seed = 1): void {
  let state = seed;
  Math.random = () => {
    state = (state * 48_271) % 0x7fff_ffff;
    return state / 0x7fff_ffff;
  };
}
