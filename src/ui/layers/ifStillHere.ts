import { App } from '#framework/App';

/**
 * For views that open with the reply to a tap: `open` runs only if the player has opened and closed nothing since.
 * Don't use it for what they have paid for, won or lost, which they must see anyway.
 */
export function ifStillHere<Args extends unknown[]>(open: (...args: Args) => void): (...args: Args) => void {
  const { layerImlp } = App.gui;
  let moves: number | undefined;
  // Read a little later, as the question or menu that was tapped closes first.
  App.timer.callLater(layerImlp, () => {
    moves = layerImlp.moves;
  });
  return (...args) => {
    if (moves === undefined || moves === layerImlp.moves) open(...args);
  };
}
