import { startWorld } from '#sandbox/startWorld';
import { builtClient } from './builtClient';
import { openElsewhere } from './openElsewhere';
import { OTHER_BROWSERS, type OtherBrowserName } from './otherBrowsers';
import { playThrough } from './playThrough';

const SIZE = { width: 480, height: 960 };

/** A new player enters the game in another browser. Tells whether that went well. */
export async function playElsewhere(name: OtherBrowserName): Promise<boolean> {
  const world = await startWorld(() => builtClient());
  const browser = await OTHER_BROWSERS[name]();
  try {
    const game = await openElsewhere(browser, world.address, { user: 'newcomer', isPlayed: true, viewport: SIZE });
    await playThrough(game);
    const isWell = game.errors.length === 0;
    console.log(
      `A new player ${isWell ? 'entered' : 'met errors on the way into'} the game in ${name}. Pictures are in e2e/out`,
    );
    return isWell;
  } finally {
    await browser.close();
    await world.close();
  }
}
