import { basename } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { world as localWorld } from '#sandbox/game/acceptPlayer';
import { startWorld } from '#sandbox/startWorld';
import { figureOnce, type Reading, shared } from '#test/bench/figure';
import { HOARDER } from '#test/bench/hoarder';
import { median } from '#test/bench/median';
import { format } from '#test/bench/report';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openSamplePage } from './openSamplePage';
import { timesBetween, traceScript } from './traceScript';
import { packAnswers, visitFromPhone } from './visitFromPhone';

const VISITS = 5;
const MINUTE_FRAMES = 3600;
const MELEE_FRAMES = 300;
const PHONE = { viewport: { width: 390, height: 844 }, scale: 3, memoryGb: 4 };
/** Longer than a phone with this memory keeps files that nobody uses. */
const REST_MS = 360_000;
const LARGEST_NAMED = 8;
const CHOICE_REST_MS = 3000;
/** The player of the published page, on the server that is offered first. */
const VISITOR = 'player.1_3';
const SERVER_CHOICE = 'ChooseServerScene/enterBtn';

const world = shared(() => startWorld(() => builtClient()));
let users = 0;

const mainFrames = shared(() => frameTimes(MINUTE_FRAMES));

figureOnce('in a browser, cold start to the server choice', { budget: 1500 }, async () => ({
  value: median(await ofVisits(serverChoiceMs)),
}));

figureOnce('in a browser, login data received to main scene shown', { budget: 300 }, async () => {
  const logins = await ofVisits(loginTimes);
  const filesMs = format(median(logins.map(({ filesMs }) => filesMs)));
  return {
    value: median(logins.map(({ scriptMs }) => scriptMs)),
    notes: [`besides, with an empty cache, the browser takes ${filesMs} ms to fetch, decode and upload its files`],
  };
});

figureOnce('in a browser, a frame of the main scene with the idle battle, median', { budget: 2 }, async () => ({
  value: median(await mainFrames()),
}));

figureOnce('in a browser, a frame of the main scene with the idle battle, worst', { budget: 12 }, async () => ({
  value: Math.max(...(await mainFrames())),
}));

figureOnce('in a browser, a frame of five against five', { budget: 4 }, async () => ({
  value: median(await frameTimes(MELEE_FRAMES, 'Melee')),
}));

figureOnce('in a browser, a frame of dragging the homestead', { budget: 3 }, async () => ({
  value: median(await frameTimes(MELEE_FRAMES, 'HomesteadDrag')),
}));

const phoneMb = shared(() =>
  inBrowser(async (browser) => {
    const { address } = await world();
    const { page } = await openSamplePage(browser, address, { ...PHONE, user: `visitor${++users}`, stages: HOARDER });
    const pictureMb = async (): Promise<Reading> => {
      const sizes = Object.entries(await page.evaluate(() => window.figurePage.pictureMb()));
      const largest = sizes.sort(([, a], [, b]) => b - a).slice(0, LARGEST_NAMED);
      return {
        value: sizes.reduce((sum, [, mb]) => sum + mb, 0),
        notes: [largest.map(([file, mb]) => `${basename(file)} ${format(mb)}`).join(', ')],
      };
    };
    await page.evaluate(async () => {
      window.figurePage.drawFrames();
      await window.samplePage.goHome();
    });
    const login = await pictureMb();
    await page.evaluate((restMs) => window.figurePage.visitAll(window.samplePage, restMs), REST_MS);
    return { login, later: await pictureMb() };
  }),
);

figureOnce(
  'on the screen of a phone, pictures in memory after the login',
  { budget: 120, unit: 'MB' },
  async () => (await phoneMb()).login,
);

figureOnce(
  'on the screen of a phone, pictures in memory six minutes after every window',
  { budget: 180, unit: 'MB' },
  async () => (await phoneMb()).later,
);

const visits = shared(() =>
  inBrowser(async (browser) => {
    const { address, server, close } = await startWorld(() => builtClient({ hasSamples: false }));
    packAnswers(server);
    localWorld.createPlayer(VISITOR, 'player', 1001);
    const visit = (restMs: number) => visitFromPhone(browser, address, restMs);
    // The first visit isn't measured: the local world draws all pictures during it.
    await visit(0);
    const [atOnce, rested] = [await visit(0), await visit(CHOICE_REST_MS)];
    await close();
    return { atOnce, rested };
  }),
);

figureOnce('on a phone with 9 Mbit/s, cold start to the server choice', { budget: 2000, isFixed: true }, async () => {
  const { atOnce, rested } = await visits();
  return { value: Math.min(atOnce.choiceMs, rested.choiceMs) };
});

figureOnce(
  'on a phone with 9 Mbit/s, from an immediate press to the main scene',
  { budget: 4500, isFixed: true },
  async () => ({ value: (await visits()).atOnce.mainMs }),
);

figureOnce(
  'on a phone with 9 Mbit/s, press after three seconds to the main scene',
  { budget: 3500, isFixed: true },
  async () => ({ value: (await visits()).rested.mainMs }),
);

figureOnce('on a phone, what arrives until the main scene', { budget: 1500, unit: 'kB' }, async () => {
  const sizes = Object.entries((await visits()).atOnce.kb).sort(([, a], [, b]) => b - a);
  return {
    value: sizes.reduce((sum, [, kb]) => sum + kb, 0),
    notes: [
      `${sizes.length} files: ${sizes
        .slice(0, LARGEST_NAMED)
        .map(([file, kb]) => `${file} ${format(kb)}`)
        .join(', ')}`,
    ],
  };
});

/** Another player's page, with an empty cache. */
async function newPage(browser: Browser, isPlayed: boolean): Promise<Page> {
  const { address } = await world();
  return (await openSamplePage(browser, address, { user: `visitor${++users}`, stages: HOARDER, isPlayed })).page;
}

async function inBrowser<Result>(job: (browser: Browser) => Promise<Result>): Promise<Result> {
  const browser = await launchBrowser();
  return job(browser).finally(() => browser.close());
}

/** Measures several visits, after one that only warms up the world. */
function ofVisits<Result>(measure: (page: Page, browser: Browser) => Promise<Result>): Promise<Result[]> {
  return inBrowser(async (browser) => {
    const times: Result[] = [];
    while (times.length <= VISITS) {
      const page = await newPage(browser, true);
      times.push(await measure(page, browser));
      await page.close();
    }
    return times.slice(1);
  });
}

/** Real time until a player can press something. */
async function serverChoiceMs(page: Page): Promise<number> {
  const arrival = await page.waitForFunction(
    (path) => window.samplePage.placeOf(path) && performance.now(),
    SERVER_CHOICE,
  );
  return Number(await arrival.jsonValue());
}

async function loginTimes(page: Page, browser: Browser): Promise<{ scriptMs: number; filesMs: number }> {
  await serverChoiceMs(page);
  const marks = await traceScript(browser, page, () => page.evaluate(() => window.figurePage.enterGame()));
  const names = marks.map(({ name }) => name);
  const login = marks.slice(names.lastIndexOf('message'), names.indexOf('shown') + 1);
  const [wholeMs = Number.NaN] = timesBetween(login, 'message', 'shown');
  const filesMs = timesBetween(login, 'host', 'back').reduce((sum, ms) => sum + ms, 0);
  return { scriptMs: wholeMs - filesMs, filesMs };
}

/** The script time of each frame of the main scene, or of a sample over it. */
function frameTimes(count: number, sample?: string): Promise<number[]> {
  return inBrowser(async (browser) => {
    const page = await newPage(browser, false);
    await page.evaluate(async (name) => {
      window.figurePage.drawFrames();
      await window.samplePage.goHome();
      if (name) await window.samplePage.open(name);
    }, sample);
    const play = () => page.evaluate((frames) => window.figurePage.playFrames(frames), count);
    const marks = await traceScript(browser, page, play);
    return timesBetween(marks, 'frame', 'drawn');
  });
}
