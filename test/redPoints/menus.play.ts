import { expect, test } from 'vitest';
import { Label } from '#engine/text/Label';
import { EmptyStateView } from '#ui/widgets/EmptyStateView';
import { openViews, targets } from '../crawl/screen';
import { game } from '../driver/GameDriver';
import { DotFollower } from './DotFollower';
import { goHome, HOME, HUBS, MENUS, putOut } from './homeDots';
import { SignFollower } from './SignFollower';
import { dots, nodesOf } from './spots';

const OWN_BUTTONS = ['MainScene/奇遇', '境界', '江湖目标', '送百抽', '在线礼包', 'leftSwiper', 'martialArtsBtn'];
/** The homestead's entry: what wants the player there stands on a map, under signs in place of dots. */
const VALLEY = '门派';

async function veteran(): Promise<DotFollower> {
  const player = new DotFollower();
  await game.login({ stages: ['veteran'], accept: player.wire.accept });
  await player.settle(2000);
  await goHome(player);
  return player;
}

test('a veteran who claims what the dots lead to is left with none but those of the hubs', async () => {
  const player = await veteran();
  expect(dots(HOME).length).toBeGreaterThan(HUBS.length);
  expect(await putOut(player, (caption) => ![...HUBS, VALLEY].includes(caption))).toEqual([]);
});

test.for(HUBS)('the dot of %s goes out once all that can be paid for is raised', async (hub) => {
  const player = await veteran();
  expect(await putOut(player, (caption) => caption === hub)).toEqual([]);
  expect(player.wire.sent.length).toBeGreaterThan(0);
});

test('the dot of the homestead goes out once all that its signs ask for is done', async () => {
  const player = await veteran();
  const isAsking = () => dots(HOME).some(({ caption }) => caption === VALLEY);
  expect(isAsking()).toBe(true);
  await game.open('INSTALLATION');
  await player.settle(2000);
  // The cats and the task have dots of their own.
  await player.workThrough(['InstallationMainScene']);
  const signs = new SignFollower(player);
  while (isAsking() && (await signs.next()));
  expect([isAsking(), ...(isAsking() ? signs.trail.slice(-40) : [])]).toEqual([false]);
});

test.for(['BACKPACK', 'DARK_SINGLE'])('the dots in %s, which its entry does not show, go out too', async (uiId) => {
  const player = await veteran();
  await game.open(uiId);
  await player.settle();
  const views = [...openViews().keys()].slice(-1);
  expect(dots(views)).not.toEqual([]);
  await player.workThrough(views);
  expect(dots(views).map(({ path }) => path)).toEqual([]);
});

test('every entry of every menu opens a view, and each of its tabs is filled', async () => {
  const player = await veteran();
  const places = [
    ...Object.entries(MENUS),
    [undefined, 'leftMenuView/btnOutRoot'],
    [undefined, 'rightMenuView/btnOutRoot'],
  ] as const;
  const empty: string[] = [];
  for (const [menu, holder] of places) {
    await goHome(player, menu);
    for (const { name } of [...game.node(holder).children].filter((entry) => entry.visible)) {
      await goHome(player, menu);
      empty.push(...(await emptyBehind(player, `${holder}/${name}`)));
    }
  }
  for (const entry of OWN_BUTTONS) {
    await goHome(player);
    empty.push(...(await emptyBehind(player, entry)));
  }
  await goHome(player);
  await game.open('CULTIVATE_ENTER');
  for (const { name } of game.node('enterNode').children.filter((node) => node.name.endsWith('Btn'))) {
    await goHome(player);
    await game.open('CULTIVATE_ENTER');
    empty.push(...(await emptyBehind(player, `enterNode/${name}`)));
  }
  // Washing waits for the player to put a soul in.
  expect(empty).toEqual(['enterNode/equipmentBtn 洗练']);
});

/** The entry itself when it opens nothing, else its tabs that have nothing to show. */
async function emptyBehind(player: DotFollower, entry: string): Promise<string[]> {
  const before = [...openViews().keys()];
  game.tap(entry);
  await player.settle(600);
  const views = [...openViews().keys()].filter((view) => !before.includes(view));
  const isEmpty = () => !views.length || nodesOf(views).some((node) => node.getComponent(EmptyStateView));
  const empty = isEmpty() ? [entry] : [];
  const seen = new Set<string>();
  const nextTab = () => targets(views).find(({ kind, path }) => kind === 'tab' && !seen.has(path));
  for (let tab = nextTab(); tab; tab = nextTab()) {
    seen.add(tab.path);
    game.tapCalmly(tab.at);
    await player.settle();
    if (isEmpty()) empty.push(`${entry} ${tab.node.getComponentInChildren(Label)?.text}`);
  }
  return empty;
}
