import { startWorld } from '#sandbox/startWorld';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openSamplePage } from './openSamplePage';
import { playThrough } from './playThrough';
import { takePicture } from './takePicture';

const [world, browser] = await Promise.all([startWorld(builtClient), launchBrowser()]);
const failed: string[] = [];
let opened = 0;
try {
  const game = await openSamplePage(browser, world.address, undefined, '?play');
  await playThrough(game);
  if (game.errors.length) failed.push('the way into the game');
  await game.page.close();

  const samples = await openSamplePage(browser, world.address);
  if (samples.errors.length) failed.push('the launch');
  for (const name of await samples.page.evaluate(() => window.samplePage.names)) {
    opened++;
    if ((await takePicture(samples, name)).length) failed.push(name);
  }
} finally {
  await browser.close();
  await world.close();
}
console.log(`The game was entered; ${opened} samples and views were opened, pictures are in e2e/out`);
if (failed.length) console.error(`Errors in: ${failed.join(', ')}`);
process.exit(failed.length ? 1 : 0);
