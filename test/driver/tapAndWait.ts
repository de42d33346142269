import { game } from './GameDriver';

/** Taps each thing once it is seen, and lets the reply, the windows' motion and a button's interval pass. */
export async function tapAndWait(...paths: string[]): Promise<void> {
  for (const path of paths) {
    await game.untilSeen(path);
    // A view that has just come binds its taps in the next frame.
    await game.pass(50);
    game.tap(path);
    await game.pass(600);
  }
}
