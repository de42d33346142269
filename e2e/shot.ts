import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { faults } from '#sandbox/game/faults';
import { startWorld } from '#sandbox/startWorld';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openElsewhere } from './openElsewhere';
import { openSamplePage } from './openSamplePage';
import { isOtherBrowser, OTHER_BROWSERS } from './otherBrowsers';
import type { PlayedPage } from './playThrough';
import type { Picture } from './ShotPlayer';
import { saveSheets } from './saveSheets';
import { shotSteps } from './shotSteps';
import { turnToMorning } from './turnToMorning';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    stage: { type: 'string', default: 'veteran' },
    channel: { type: 'string' },
    size: { type: 'string', default: '720x1280' },
    scale: { type: 'string' },
    out: { type: 'string' },
    browser: { type: 'string' },
  },
});
const [width, height] = values.size.split('x').map(Number);
if (!positionals.length || !width || !height || (values.browser && !isOtherBrowser(values.browser))) {
  console.error(
    'npx tsx e2e/shot.ts <UI_ID,tap,300ms,…> … [--stage veteran] [--channel mini] [--size 720x1280] [--scale 1] [--browser firefox] [--out name]',
  );
  process.exit(2);
}

const shots = positionals.map(shotSteps);
const count = shots.flat().filter(({ kind }) => kind === 'picture').length;
const scale = Number(values.scale ?? (count <= 2 ? 1 : count <= 4 ? 0.65 : 0.5));
const { channel } = values;
const stages = values.stage.split(',').filter((stage) => stage !== 'new');
faults.report = (error) => {
  console.error(error);
  process.exitCode = 1;
};

const [world, browser] = await Promise.all([startWorld(() => builtClient({ isMinified: false })), launchBrowser()]);
const other = isOtherBrowser(values.browser) ? await OTHER_BROWSERS[values.browser]() : null;
turnToMorning();
try {
  const pictures: Picture[] = [];
  let opened: { page: Pick<PlayedPage, 'evaluate'> & { close?(): unknown }; errors: string[] } | undefined;
  for (const [index, steps] of shots.entries()) {
    const [first] = steps;
    const name = first?.kind === 'open' ? first.name : '';
    if (!opened || !(await opened.page.evaluate((next) => window.samplePage.canGoOnWith(next), name))) {
      await opened?.page.close?.();
      const user = `少侠${index + 1}`;
      const options = { viewport: { width, height }, scale, stages, user, channel };
      opened = await (other
        ? openElsewhere(other, world.address, options)
        : openSamplePage(browser, world.address, options));
    }
    pictures.push(...(await opened.page.evaluate((all) => window.shotPlayer.play(all), steps)));
    if (opened.errors.length) process.exitCode = 1;
  }
  const name = values.out ?? positionals[0]?.split(',')[0] ?? '';
  for (const file of await saveSheets(browser, pictures, name)) console.log(resolve(file));
} finally {
  await other?.close();
  await browser.close();
  await world.close();
}
process.exit();
