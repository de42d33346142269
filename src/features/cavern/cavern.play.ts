import { expect, test } from 'vitest';
import { ScrollView } from '#engine/controls/ScrollView';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { AdvertisementType } from '#features/advertisement/AdvertisementType';
import { UiId } from '#framework/UiId';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { battleReport, hasAttackerWon } from '#sandbox/battles/battleReport';
import { monsterFighter } from '#sandbox/battles/heroFighter';
import { castNear } from '#sandbox/cast/cast';
import { DAY_MS, MINUTE_MS } from '#sandbox/game/WorldClock';
import { MONSTERS } from '#sandbox/tables/cavern/cavern';
import { followGuide } from '#test/driver/followGuide';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { recordTips } from '#test/recordTips';
import { CavernMgr } from './CavernMgr';
import { CavernModule } from './CavernModule';
import { CavernCellState } from './records';

const stamina = () => VitalityModule.ins.GetValue(72);
const stateOf = (x: number, y: number) => CavernModule.ins.getCellState({ x, y });
const tile = (x: number, y: number) => `CavernScene/CavernGroundUnit#${y * 7 + x + 1}`;
const isDone = (x: number, y: number) => !!CavernModule.ins.getEventData({ x, y })?.finish;

/** Taps a cell, and waits for longer than the longest walk takes. */
async function go(x: number, y: number): Promise<void> {
  game.tap(tile(x, y));
  await game.pass(9000);
}

test('a newcomer goes in, explores beside the entry, and comes back to the same cell', async () => {
  await game.login({ stages: ['veteran', 'cavernNew'] });
  game.tap('历练');
  await game.untilSeen('GameplayListScene/itemOne/box');
  game.node('GameplayListScene/panel').getComponent(ScrollView)?.scrollToBottom();
  await game.untilSeen('GameplayListScene/itemSeven/box');
  game.tap('GameplayListScene/itemSeven');
  await game.untilSeen('CavernScene');
  const before = stamina();
  await go(4, 8);
  await go(4, 7);
  expect([stateOf(4, 8), stateOf(4, 7), stateOf(4, 6), stamina()]).toEqual([
    CavernCellState.EXPLORE,
    CavernCellState.EXPLORE,
    CavernCellState.UNEXPLORE,
    before - 2,
  ]);
  expect(CavernModule.ins.point).toEqual({ x: 4, y: 8 });
  game.tap('CavernScene/closeBtn');
  await game.untilGone('CavernScene');
  await game.open(UiId.CAVERN);
  expect([CavernModule.ins.point, game.sees('CavernScene')]).toEqual([{ x: 4, y: 8 }, true]);
});

test('fog, chains and an empty torch keep the player back; what is walled off is not opened from afar', async () => {
  await openAsVeteran(UiId.CAVERN);
  const tips = recordTips();
  game.tap(tile(0, 0));
  game.tap(tile(1, 7));
  CavernModule.ins.updateCellState({ '5_7': CavernCellState.FROG });
  await go(6, 7);
  expect([tips.toasts, isDone(6, 7)]).toEqual([['无法到达', '未解锁', '无法到达'], false]);
});

test('without stamina nobody walks', async () => {
  await openAsVeteran(UiId.CAVERN, 'cavernTired');
  const tips = recordTips();
  await go(4, 7);
  expect([tips.toasts, CavernModule.ins.point]).toEqual([['体力不足'], { x: 3, y: 8 }]);
});

test('the videos for stamina are used up for the day, and come back with the next', async () => {
  await openAsVeteran(UiId.CAVERN, 'cavernTired');
  const videosLeft = () => AdvertisementModule.ins.residueAdTimes(AdvertisementType.CAVERN);
  for (const left of [1, 0]) {
    await game.skip(MINUTE_MS);
    game.tap('CavernScene/补充体力+20');
    await game.until(() => videosLeft() === left, 'the end of the video');
  }
  await game.untilGone('CavernScene/advBtn');
  await game.skip(DAY_MS);
  await game.untilSeen('CavernScene/advBtn');
});

test('another tap changes the way; only what the last one leads to is opened', async () => {
  await openAsVeteran(UiId.CAVERN);
  game.tap(tile(6, 7));
  await game.pass(1500);
  await go(3, 4);
  expect([isDone(6, 7), isDone(3, 4), CavernModule.ins.point]).toEqual([false, true, { x: 4, y: 4 }]);
});

test('a shrine blesses, a second blessing replaces the first, and a censer swallows the fog', async () => {
  await openAsVeteran(UiId.CAVERN, 'cavernOpen');
  CavernMgr.ins.jumpAni = true;
  await go(3, 6);
  const { point } = CavernModule.ins;
  const relic = middleOnScreen(game.node('CavernBlessWin/CavernBlessItem#1'));
  // A player who goes on tapping until the window has gone isn't led across the map.
  while (game.sees('CavernBlessWin')) {
    game.tapAt(relic);
    await game.pass(100);
  }
  game.tapAt(relic);
  await game.pass(500);
  expect(CavernModule.ins.point).toEqual(point);
  const [first] = CavernModule.ins.getBuffIds();
  await go(1, 1);
  game.tap('CavernBlessWin/CavernBlessItem#2');
  await game.tapWhenSeen('ConfirmWin/确定');
  await game.untilGone('CavernBlessWin');
  expect(CavernModule.ins.getBuffIds()).not.toEqual([first]);
  CavernModule.ins.updateCellState({ '0_4': CavernCellState.FROG });
  await go(1, 5);
  expect([isDone(1, 5), isDone(3, 6), isDone(1, 1)]).toEqual([true, true, true]);
});

test('a tap that meets the relics as they come up takes none', async () => {
  await openAsVeteran(UiId.CAVERN, 'cavernOpen');
  game.tap(tile(3, 6));
  await game.untilSeen('CavernBlessItem#1');
  await game.pass(100);
  game.tapAt(middleOnScreen(game.node('CavernBlessItem#1')));
  await game.pass(WAY_MS + 100);
  expect([isDone(3, 6), game.sees('CavernBlessWin')]).toEqual([false, true]);
});

test.each([
  ['cavernWins', 'BattleVictoryScene', true, CavernCellState.UNEXPLORE],
  ['cavernLoses', 'BattleFailScene', false, CavernCellState.LOCK],
])('%s: chains fall only with the monster', async (stage, result, isBeaten, state) => {
  await openAsVeteran(UiId.CAVERN, stage);
  await go(2, 7);
  game.tap('CavernMonsterWin/挑战');
  await game.untilSeen(result);
  await game.pass(2000);
  game.tap(`${result}/timeTF`);
  await game.untilGone(result);
  await game.pass(500);
  expect([isDone(2, 7), stateOf(1, 7), game.sees('CavernScene')]).toEqual([isBeaten, state, true]);
});

test('each monster falls to somebody of its own level, so that no portal stays behind chains', async () => {
  await game.login();
  const victories = Object.values(MONSTERS).map(({ id, level }) => {
    const fight = () => {
      const [attacker] = castNear(level, 1).map((hero) => hero.fighter());
      return attacker && battleReport(game.player.world, { type: 'CAVERN', attacker, defender: monsterFighter(id) });
    };
    return [fight(), fight(), fight()].filter((report) => report && hasAttackerWon(report)).length;
  });
  expect(Math.min(...victories)).toBeGreaterThan(1);
});

test('a monster’s window stays away when the player has left the cavern, and comes with the next tap', async () => {
  await openAsVeteran(UiId.CAVERN, 'cavernWins');
  CavernMgr.ins.jumpAni = true;
  game.tap(tile(2, 7));
  game.tap('CavernScene/closeBtn');
  await game.pass(2 * WAY_MS + 500);
  expect(game.sees('CavernMonsterWin')).toBe(false);
  await game.open(UiId.CAVERN);
  await go(2, 7);
  expect(game.sees('CavernMonsterWin')).toBe(true);
});

test('the portal leads to the next floor, where everything is new', async () => {
  await openAsVeteran(UiId.CAVERN, 'cavernOpen');
  CavernMgr.ins.jumpAni = true;
  await go(3, 0);
  await game.tapWhenSeen('ConfirmWin/确定');
  await game.until(() => stateOf(3, 0) === CavernCellState.FROG, 'the next floor');
  expect([CavernModule.ins.point, isDone(6, 0)]).toEqual([{ x: 3, y: 8 }, false]);
});

test('a hand leads to a cell that can be explored', async () => {
  await game.login({ stages: ['veteran'] });
  await followGuide('CavernPlayCellGuide', 'gameplayBtn', 'GameplayListScene/itemSeven', tile(2, 8));
  await game.pass(1000);
  expect(stateOf(2, 8)).toBe(CavernCellState.EXPLORE);
});
