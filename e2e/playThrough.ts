import { mkdirSync } from 'node:fs';
import { world } from '#sandbox/game/acceptPlayer';

const CREATE = 'CreateRoleScene/createBtn';
const NAME = 'Wulin';
/** What a new player presses on the way into the game; of several that can be seen, the first. */
const PRESSES = [
  'UpdateNoticeWin/closeBtn',
  'BattleSpineResultWin/timeTF',
  'RoundBattleUIRoom/skipBtn',
  'StoryComicScene/startBtn',
  'StoryComicScene/nextBtn',
  'StoryComicScene/skipBox',
  CREATE,
  'ChooseServerScene/enterBtn',
];
/** How long a new step may take: the play runs in real time, beside four pages without a graphics card. */
const PATIENCE_MS = 300_000;

/** What the play needs of a browser's page. */
export interface PlayedPage {
  evaluate<Arg, Result>(job: (arg: Arg) => Result | Promise<Result>, arg: Arg): Promise<Result>;
  screenshot(options: { path: string }): Promise<unknown>;
  tapAt(x: number, y: number): Promise<unknown>;
  /** Types into the field that has the focus. */
  write(text: string): Promise<unknown>;
}

/** Plays from the first picture to the main scene with real presses, and leaves a picture of every kind of step. */
export async function playThrough({ page, errors }: { page: PlayedPage; errors: string[] }): Promise<void> {
  mkdirSync('e2e/out', { recursive: true });
  const pressed: string[] = [];
  const fail = (text: string) => {
    errors.push(text);
    console.error(text);
  };
  const picture = (name: string) => page.screenshot({ path: `e2e/out/play-${name.replace('/', '-')}.png` });
  for (let end = Date.now() + PATIENCE_MS; Date.now() < end; ) {
    const next = await page.evaluate(async (presses) => {
      // Views slide in; a press on the way would miss.
      await window.samplePage.settle();
      const { samplePage } = window;
      // While the loading scene or the comic is shown, the next scene already waits below it.
      if (samplePage.placeOf('LoadingScene')) return null;
      if (samplePage.placeOf('MainScene')) return 'there';
      const name = presses.find((path) => samplePage.placeOf(path));
      if (!name || (name.startsWith('CreateRoleScene') && samplePage.placeOf('StoryComicScene'))) return null;
      return { name, at: samplePage.placeOf(name) };
    }, PRESSES);
    if (next === 'there') {
      await picture('main');
      if (pressed.includes(CREATE) && !world.isNameTaken(NAME)) fail(`The role is not called "${NAME}", as was typed`);
      return;
    }
    if (!next?.at) continue;
    if (!pressed.includes(next.name)) {
      await picture(next.name);
      end = Date.now() + PATIENCE_MS;
    }
    pressed.push(next.name);
    if (next.name === CREATE && !(await typeName(page))) fail('The name cannot be read while it is typed');
    await page.tapAt(next.at.x, next.at.y);
  }
  await picture('stuck');
  fail(`The main scene did not come. Pressed: ${pressed.join(', ')}. See e2e/out/play-stuck.png`);
}

/**
 * Types a name in place of the proposed one, with a keyboard for which the page makes room. Tells whether the player
 * could read it.
 */
async function typeName(page: PlayedPage): Promise<boolean> {
  const at = await page.evaluate(() => window.samplePage.placeOf('CreateRoleScene/input'), null);
  if (at) await page.tapAt(at.x, at.y);
  await page.evaluate(() => document.querySelector('input')?.select(), null);
  await page.evaluate(setPageHeight, '50%');
  await page.write(NAME);
  const isLegible = await page.evaluate(async () => {
    await window.samplePage.settle();
    const [game, field] = ['canvas', 'input'].map((name) => document.querySelector(name)?.getBoundingClientRect());
    return game?.height === innerHeight && field !== undefined && field.bottom <= innerHeight / 2;
  }, null);
  await page.evaluate(setPageHeight, '');
  return isLegible;
}

function setPageHeight(height: string): void {
  document.documentElement.style.height = height;
  window.dispatchEvent(new Event('resize'));
}
