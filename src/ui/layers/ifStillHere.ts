import { App } from '#framework/App';

/**
 * For what the answer to a tap opens: `open` runs only if the player has opened and left nothing since. What was paid
 * for, won or lost comes wherever they are.
 */
export function ifStillHere<Args extends unknown[]>(open: (...args: Args) => void): (...args: Args) => void {
  const { layerImlp } = App.gui;
  let moves: number | undefined;
  // The question or menu that was tapped closes first.
  App.timer.callLater(layerImlp, () => {
    moves = layerImlp.moves;
  });
  return (...args) => {
    if (moves === undefined || moves === layerImlp.moves) open(...args);
  };
}
