import { availableParallelism } from 'node:os';
import { startWorld } from '#sandbox/startWorld';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { type OpenedPage, openSamplePage } from './openSamplePage';
import { playThrough } from './playThrough';
import { takePicture } from './takePicture';

/** Half the size is enough to see what went wrong, and takes half the time. `shot.ts` makes large pictures. */
const SCALE = 0.5;

const [world, browser] = await Promise.all([startWorld(builtClient), launchBrowser()]);
const failed: string[] = [];
let openedViews = 0;
try {
  const pages = Math.max(1, Math.min(4, availableParallelism() >> 1));
  const samples = await openSamplePage(browser, world.address, { user: 'sample1', scale: SCALE });
  const names = await samples.page.evaluate(() => window.samplePage.names);
  await Promise.all([
    play(),
    missGame(),
    openEach(samples, names),
    ...Array.from({ length: pages - 1 }, async (_, index) => {
      return openEach(
        await openSamplePage(browser, world.address, { user: `sample${index + 2}`, scale: SCALE }),
        names,
      );
    }),
  ]);
} finally {
  await browser.close();
  await world.close();
}
console.log(`A new player entered the game; ${openedViews} samples and views were opened. Pictures are in e2e/out`);
if (failed.length) console.error(`Errors in: ${failed.join(', ')}`);
process.exit(failed.length ? 1 : 0);

async function play(): Promise<void> {
  const game = await openSamplePage(browser, world.address, { user: 'newcomer', isPlayed: true });
  await playThrough(game);
  if (game.errors.length) failed.push('the way into the game');
  await game.page.close();
}

/** A player whose network loses the game's files reads so, and can try again. */
async function missGame(): Promise<void> {
  const page = await browser.newPage();
  await page.route('**/library-*.js', (route) => route.abort());
  await page.goto(world.address);
  const isOffered = await page
    .getByRole('button')
    .waitFor({ timeout: 10_000 })
    .then(
      () => true,
      () => false,
    );
  if (!isOffered) failed.push('the page without its game');
  await page.close();
}

/** Several pages take their next sample from the same list. */
async function openEach(page: OpenedPage, names: string[]): Promise<void> {
  if (page.errors.length) failed.push('the launch');
  for (let name = names.shift(); name; name = names.shift()) {
    openedViews++;
    if ((await takePicture(page, name)).length) failed.push(name);
  }
}
