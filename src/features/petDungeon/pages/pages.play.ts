import { expect, test } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { PetDungeonModuleIdx as Idx } from '#net/protocol/PetDungeonModuleIdx';
import sandbox from '#sandbox/features/petDungeon';
import { PetDungeonAttrScoreConfigLO } from '#tables/petDungeon/PetDungeonAttrScoreConfigLO';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import { PetDungeonLvConfigLO } from '#tables/petDungeon/PetDungeonLvConfigLO';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { tapAndWait } from '#test/driver/tapAndWait';
import { resetGame } from '#test/resetGame';
import { UnlockedShow } from '../cultivation/view/UnlockedShow';
import { PetDungeonEventType } from '../PetDungeonEventType';
import { PetDungeonModule } from '../PetDungeonModule';
import type { PetDungeonInfo } from '../records';
import { PetDungeonBackpackWin } from './PetDungeonBackpackWin';

const START = 'PetDungeonMainView/startBtn';
const BUTTON = 'btnContentView/sureTF';

const CARD = 'PetDungeonSkillChooseItem#2';

/** The buttons that lead on. Of several on the screen, the first in this list is pressed. */
const NEXT = [CARD, 'PetDungeonFindBoxWIn/sureBtn', 'BattleVictoryScene/timeTF', 'btnContentView/sureBtn'];

async function open(...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await game.open('PET_DUNGEON');
}

async function nextToPress(): Promise<string> {
  await game.until(() => NEXT.some((path) => game.sees(path)), 'something to press');
  return NEXT.find((path) => game.sees(path)) ?? '';
}

test('a day is walked by touch, with one button that always says what comes next', async () => {
  await open();
  game.tap(START);
  const said: string[] = [];
  while (said.at(-1) !== '下一天' && said.length < 20) {
    const path = await nextToPress();
    if (path.startsWith('btn')) said.push(game.text(BUTTON));
    game.tap(path);
    await game.pass(700);
  }
  expect(said).toEqual(['选择功法', '继续', '挑战', '继续', '下一天']);
});

test.each([
  ['', false],
  [', over reconnections, too', true],
])('after the buffs of a box come those of the level that it has brought%s', async (_, isCut) => {
  await open('petDungeonRun');
  const server = game.player.stateOf(sandbox);
  const standOf = ({ expLv, exp, obtainBuffIds }: PetDungeonInfo) => ({ expLv, exp, obtainBuffIds });
  const owned = server.obtainBuffIds.length;
  const offers = new Set<string>();
  game.tap(START);
  while (server.obtainBuffIds.length < owned + 2) {
    const path = await nextToPress();
    const offer = path === CARD ? server.waitSelectBuffIds.join() : '';
    const { info } = PetDungeonModule.ins;
    if (isCut && offer && !offers.has(offer)) {
      game.player.line?.cut();
      await game.until(() => PetDungeonModule.ins.info !== info, 'the new login');
    } else game.tap(path);
    if (offer) offers.add(offer);
    await game.pass(700);
    expect(standOf(PetDungeonModule.ins.info)).toEqual(standOf(server));
  }
  expect([offers.size, server.expLv, game.sees(CARD), game.text(BUTTON)]).toEqual([2, 1, false, '继续']);
});

test('a double tap while a box opens takes none of its buffs unseen, and an emptied one is not found again', async () => {
  await open('petDungeonRun', 'petDungeonBox');
  for (const path of [START, 'btnContentView/sureBtn', 'PetDungeonFindBoxWIn/sureBtn']) {
    await game.tapWhenSeen(path);
    await game.pass(500);
  }
  const opening = middleOnScreen(game.node('PetDungeonSkillChooseWin/clickBox'));
  for (let taps = 0; taps < 2; taps++) {
    game.tapAt(opening);
    await game.pass(150);
  }
  expect(game.sees(CARD)).toBe(true);
  await game.pass(100);
  game.tap(CARD);
  await game.untilGone(CARD);
  // The button of the event stands there for a moment longer.
  await game.until(() => !PetDungeonModule.ins.run.currentEvent, 'the answer');
  game.tap('btnContentView/sureBtn');
  await game.pass(500);
  expect(game.sees('PetDungeonFindBoxWIn')).toBe(false);
});

test('a player who leaves in the middle of the way goes on from there, also on another device', async () => {
  await open('petDungeonRun');
  const isReached = () => PetDungeonModule.ins.run.currentEvent?.isShowBtn;
  game.tap(START);
  await game.pass(600);
  game.tap('exploreView/closeBtn');
  await game.pass(3000);
  expect(isReached()).toBe(false);

  const arrive = async () => {
    game.tap(START);
    await game.until(() => !!isReached(), 'the pet to arrive');
    const { cameraX = 0, eventUiMap } = PetDungeonModule.ins.places.getSavedCameraXAndEventUiPosition();
    return Object.entries(eventUiMap).map(([key, { x }]) => [key, x - cameraX]);
  };
  const places = await arrive();
  expect(places).toEqual([['2_1', 150]]);
  await game.pass(1000);
  resetGame();
  await game.enter();
  await game.open('PET_DUNGEON');
  expect(await arrive()).toEqual(places);
});

test('what upgrades have unlocked is shown one by one, also what comes meanwhile', async () => {
  await open();
  const rows = PetDungeonAttrScoreConfigLO.getAll();
  const [first, second, third] = rows.filter(({ buffId }) => buffId);
  const upStageData = { preStageLo: undefined, curStageLo: rows[0], preAttrs: {}, curAttrs: { HP: 5 } };
  UnlockedShow.ins.add({ buffLos: [first, second], upStageData } as never);
  UnlockedShow.ins.add({ buffLos: [third] } as never);
  const seen: string[] = [];
  for (let shown = 0; shown < 4; shown++) {
    await game.until(() => game.sees('PetDungeonGetBuffWin') || game.sees('PetDungeonAttrStageUpWin'), 'a window');
    game.frames(2);
    const isStage = game.sees('PetDungeonAttrStageUpWin');
    seen.push(isStage ? game.text('PetDungeonAttrStageUpWin/curLvTF') : game.text('PetDungeonGetBuffWin/nameTF'));
    game.tap(isStage ? 'PetDungeonAttrStageUpWin/closeBtn' : 'PetDungeonGetBuffWin/closeBtn');
    await game.pass(500);
  }
  expect(seen).toEqual(['饱餐', '小憩', '0阶', '竹甲']);
});

test('a run that was paid when the line broke is shown after all', async () => {
  await open();
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.ENTRY, at: 'reply' });
  game.tap(START);
  await game.until(() => game.sees(BUTTON), 'the run');
  expect(game.text(BUTTON)).toBe('选择功法');
});

test("the rewards of a run that ended while the line was down can't be lost by an older question", async () => {
  await open('petDungeonRun');
  game.tap(START);
  await game.until(() => game.sees(BUTTON), 'the monster');
  const server = game.player.stateOf(sandbox);
  server.curHp = 0;
  for (const isShown of [false, true]) {
    const { info } = PetDungeonModule.ins;
    expect(game.sees('PetDungeonResultWin')).toBe(isShown);
    if (isShown) await tapAndWait('PetDungeonResultRewItem#1', 'PetDungeonResultWin/sureBtn');
    game.player.line?.cut();
    await game.until(() => PetDungeonModule.ins.info !== info, 'the new login');
    await game.pass(1000);
  }
  await tapAndWait('ConfirmWin/确定');
  expect([game.sees('PetDungeonResultWin'), server.pack.length]).toEqual([true, 5]);
});

test.each([
  ['a box', ['petDungeonBox'], 'btnContentView/sureBtn'],
  ['experience', ['petDungeonRest'], ''],
])('the buffs of %s are offered again to whom another window has led away', async (_, stages, button) => {
  await open('petDungeonRun', ...stages);
  const { info } = PetDungeonModule.ins;
  if (!button) info.waitSelectBuffIds = game.player.stateOf(sandbox).waitSelectBuffIds = [1, 2, 3];
  for (let visit = 0; visit < 2; visit++) {
    game.tap(START);
    if (button) {
      await game.tapWhenSeen(button);
      await game.pass(700);
      game.tap('PetDungeonFindBoxWIn/sureBtn');
    }
    await game.untilSeen(CARD);
    MainUIMgr.ins.closeAllWinReturnToMainScene();
    await game.pass(500);
    await game.open('PET_DUNGEON');
  }
});

test('the buffs on the way wait until the player has looked into the pack', async () => {
  await open('petDungeonRun', 'petDungeonRest');
  const server = game.player.stateOf(sandbox);
  const { info } = PetDungeonModule.ins;
  const next = PetDungeonEventConfigLO.getAll().find(({ eventType }) => eventType === PetDungeonEventType.BUFF);
  info.lvEventIds[info.eventIndex + 1] = server.lvEventIds[info.eventIndex + 1] = Number(next?.id);
  game.tap(START);
  await game.tapWhenSeen('btnContentView/继续');
  game.tap('exploreView/backpackBtn');
  await game.pass(2 * WAY_MS + 5000);
  expect([game.sees(CARD), game.sees('PetDungeonBackpackWin')]).toEqual([false, true]);
  PetDungeonBackpackWin.closeUI();
  await game.untilSeen(CARD);
});

test('every enemy is fought in the landscape of the level', async () => {
  await open('petDungeonRun');
  game.tap(START);
  await game.until(() => game.sees(BUTTON), 'the monster');
  PetDungeonModule.ins.info.level = 1;
  game.tap('btnContentView/sureBtn');
  const ground = () => BattleRoomMgr.ins.getCurrentScene()?.battleMap.roadLayer.tiles[0]?.name;
  await game.until(() => !!ground()?.startsWith(`${PetDungeonLvConfigLO.get(2)?.mapId}_`), 'the landscape');
});
