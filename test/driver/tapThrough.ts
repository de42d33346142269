import { game } from './GameDriver';

/** Taps one path after the other, each when it can be seen, and leaves time for its reply. */
export async function tapThrough(...paths: string[]): Promise<void> {
  for (const path of paths) {
    await game.until(() => game.sees(path), path);
    game.tap(path);
    await game.pass(250);
  }
}
