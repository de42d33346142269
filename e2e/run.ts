import { availableParallelism } from 'node:os';
import { faults } from '#sandbox/game/faults';
import { startWorld } from '#sandbox/startWorld';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openPage } from './openPage';
import { type OpenedPage, openSamplePage } from './openSamplePage';
import { isOtherBrowser } from './otherBrowsers';
import { playElsewhere } from './playElsewhere';
import { playThrough } from './playThrough';
import { shotSteps } from './shotSteps';
import { takePicture } from './takePicture';
import { turnToMorning } from './turnToMorning';
import { withFingers } from './withFingers';

/** Half the size is enough to see what went wrong, and takes half the time. `shot.ts` makes large pictures. */
const SCALE = 0.5;
/** Smaller differences, of 255, don't count: characters that are drawn anew may be rounded differently. */
const UNSEEN = 4;
/** As `docs/publishing.md` has it. */
const POLICY = "default-src 'self' data:; script-src 'self' 'unsafe-inline'; style-src 'self' 'unsafe-inline'";

const elsewhere = process.argv[2]?.slice('--'.length);
if (isOtherBrowser(elsewhere)) process.exit((await playElsewhere(elsewhere)) ? 0 : 1);

const [world, browser] = await Promise.all([startWorld(() => builtClient()), launchBrowser()]);
turnToMorning();
const failed: string[] = [];
let openedViews = 0;
let users = 0;
faults.report = (error) => {
  console.error(error);
  failed.push('the local world');
};
try {
  const [first, second] = await Promise.all([newPage(), newPage()]);
  const samples = await first.page.evaluate(() => window.samplePage.sampleNames);
  const uiIds = await second.page.evaluate(() => window.samplePage.openUiIds());
  const helpers = availableParallelism() > 4 ? [samples, uiIds] : [];
  await Promise.all([
    play(),
    missGame(),
    obeyPolicy(),
    loseGraphics(),
    openEach(first, samples),
    openEach(second, uiIds),
    ...helpers.map(async (names) => openEach(await newPage(), names)),
  ]);
} finally {
  await browser.close();
  await world.close();
}
console.log(`A new player entered the game; ${openedViews} samples and functions were opened. Pictures are in e2e/out`);
if (failed.length) console.error(`Errors in: ${failed.join(', ')}`);
process.exit(failed.length ? 1 : 0);

/** A part of the game's code gets lost on its way, is fetched again, and the player doesn't notice. */
async function play(): Promise<void> {
  const options = { user: 'newcomer', isPlayed: true, lostOnce: '**/features-*.js' };
  const { page, errors } = await openSamplePage(browser, world.address, options);
  await playThrough({ page: await withFingers(page), errors });
  const unexpected = errors.filter((text) => !text.includes('/features-'));
  if (unexpected.length || !errors.length) failed.push('the way into the game');
  await page.close();
}

/** A player whose network loses the game's files is told so, and can try again. */
async function missGame(): Promise<void> {
  const page = await openPage(browser);
  await page.route('**/library-*.js', (route) => route.abort());
  await page.goto(world.address);
  // A player who waits for long gets the same button with other words.
  const offer = page.locator('#wait', { hasText: '没能载入游戏' }).getByRole('button');
  await offer.waitFor().catch(() => failed.push('the page without its game'));
  await page.close();
}

/** The game is also drawn on a page whose policy forbids code that is made from text. */
async function obeyPolicy(): Promise<void> {
  const page = await openPage(browser);
  await page.route('**/?*', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, headers: { ...response.headers(), 'content-security-policy': POLICY } });
  });
  await page.goto(`${world.address}?gameid=local`);
  // The page removes its waiting text with the first picture.
  const isDrawn = page.locator('#wait').waitFor({ state: 'detached' });
  await isDrawn.catch(() => failed.push('the page with a strict policy'));
  await page.close();
}

/**
 * After the graphics card has forgotten all its pictures the player sees them again. The comparison is made before the
 * login, as the idle battle behind a player's windows never stands still.
 */
async function loseGraphics(): Promise<void> {
  const { page, errors } = await newPage();
  for (const still of ['Widgets', 'Texts', 'Photo']) {
    const furthest = await page.evaluate(
      async (steps) => {
        const pen = new OffscreenCanvas(innerWidth, innerHeight).getContext('2d') as OffscreenCanvasRenderingContext2D;
        for (const { address } of await window.shotPlayer.play(steps)) {
          const image = Object.assign(new Image(), { src: address });
          await image.decode();
          pen.drawImage(image, 0, 0);
          pen.globalCompositeOperation = 'difference';
        }
        const { data } = pen.getImageData(0, 0, innerWidth, innerHeight);
        return data.reduce((most, value, at) => (at % 4 === 3 ? most : Math.max(most, value)), 0);
      },
      shotSteps(`${still},pic,lose`),
    );
    if (furthest > UNSEEN) failed.push(`${still} after its graphics were lost`);
  }
  await page.evaluate((steps) => window.shotPlayer.play(steps), shotSteps('main,lose'));
  if (errors.length) failed.push('the game after its graphics were lost');
  await page.close();
}

function newPage(): Promise<OpenedPage> {
  return openSamplePage(browser, world.address, { user: `sample${++users}`, scale: SCALE, stages: ['veteran'] });
}

/** Several pages share the list, from which each takes its next name. */
async function openEach(first: OpenedPage, names: string[]): Promise<void> {
  let opened = first;
  if (opened.errors.length) failed.push('the launch');
  for (let name = names.shift(); name; name = names.shift()) {
    if (!(await opened.page.evaluate((next) => window.samplePage.canGoOnWith(next), name))) {
      await opened.page.close();
      opened = await newPage();
    }
    openedViews++;
    if ((await takePicture(opened, name)).length) failed.push(name);
  }
}
