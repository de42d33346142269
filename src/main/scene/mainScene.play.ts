import { expect, test, vi } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { HangAutoBossMgr } from '#features/mainLine/HangAutoBossMgr';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { GREETINGS_AFTER_MS } from '#login/flow/EnterGameMgr';
import { BackpackWin } from '#model/bag/view/BackpackWin';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { GainWayJumper } from '#model/gainWay/GainWayJumper';
import { AutoRewardMgr } from '#model/reward/AutoRewardMgr';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { MainBottomAreaScene } from '../bottom/MainBottomAreaScene';
import { MainBtnReg } from '../buttons/MainBtnReg';
import { GameplayListScene } from '../hubs/GameplayListScene';
import { MainCultivateEnterScene } from '../hubs/MainCultivateEnterScene';
import type { OpenableView } from '../opening/OpenUIData';
import { OpenUITable } from '../opening/OpenUITable';
import { FeaturesPreviewModule } from '../preview/FeaturesPreviewModule';
import { StorageBoxMgr } from '../storage/StorageBoxMgr';
import { TopClickScene } from '../touch/TopClickScene';
import { FunctionOnMgr } from '../unlock/FunctionOnMgr';
import { MainScene } from './MainScene';

async function arrive(isNew = false): Promise<void> {
  await game.login({ stages: isNew ? [] : ['veteran'] });
  await game.until(() => game.sees('MainBottomAreaScene/homeBtn') && TopClickScene.showing(), 'the main scene');
  game.frames(2);
}

async function enter(button: string, scene: string): Promise<void> {
  game.tap(button);
  await game.untilSeen(scene);
  game.frames(3);
}

test('the bar leads from hub to hub and home, and stays on top', async () => {
  await arrive();
  const bar = MainBottomAreaScene.ins;
  await enter('cultivateBtn', 'MainCultivateEnterScene');
  await enter('gameplayBtn', 'GameplayListScene');
  expect([bar?.getSelectBtn()?.uiid, game.sees('expNode')]).toEqual([UiId.GAMEPLAY_LIST, false]);
  expect(WindowMgr.getPopView(MainCultivateEnterScene)).toBeNull();
  await enter('homeBtn', 'MainScene');
  expect([bar?.getSelectBtn(), game.sees('expNode'), MainUIMgr.ins.isInMain()]).toEqual([undefined, true, true]);
});

test('opening the main scene closes everything over it, covered scenes too', async () => {
  await arrive();
  await game.open(UiId.CULTIVATE_ENTER);
  await game.open(UiId.GAMEPLAY_LIST);
  await game.open(UiId.BACKPACK);
  game.ms(400);
  MainScene.openUI();
  game.ms(400);
  const covering: OpenableView[] = [MainCultivateEnterScene, GameplayListScene, BackpackWin];
  expect(covering.filter((view) => App.gui.getUI(view))).toEqual([]);
  await enter('cultivateBtn', 'MainCultivateEnterScene');
});

test('a locked entry says what opens it; with that level it is celebrated and can be opened', async () => {
  await arrive(true);
  const toast = vi.spyOn(App.tips, 'toast');
  game.tap('gameplayBtn');
  expect(toast.mock.calls).toEqual([['40级开启']]);
  // With a higher level a greeting window would open first.
  await game.pass(GREETINGS_AFTER_MS);
  const exp = LevelSettingLO.getAll().reduce((sum, row) => sum + (row.id < 40 ? row.exp : 0), 0);
  AutoRewardMgr.autoWriteInPush(game.player.give([{ type: 'EXP', code: 0, amount: exp }]));
  await game.until(() => FunctionOnMgr.ins.functionId === UiId.GAMEPLAY_LIST, 'the celebration');
  expect(game.sees('gameplayBtn/lockImg')).toBe(true);
  await game.until(() => !FunctionOnMgr.ins.functionId, 'its end');
  expect(game.sees('gameplayBtn/lockImg')).toBe(false);
  await enter('gameplayBtn', 'GameplayListScene');
});

test('a level-up whose push was lost with the line opens its functions after the reconnection', async () => {
  await arrive(true);
  const exp = LevelSettingLO.getAll().reduce((sum, row) => sum + (row.id < 40 ? row.exp : 0), 0);
  game.player.give([{ type: 'EXP', code: 0, amount: exp }]);
  game.player.world.cutLines();
  await game.untilSeen('playerView/40级');
  await game.until(() => HangAutoBossMgr.ins.isOffered() && game.sees('HangAutoBossBtn/warpBox'), 'the auto challenge');
});

test('every open function that a menu, a hub, a task or the way to an item names opens a view', async () => {
  await arrive();
  const listed = UiSettingLO.getAll().flatMap((row) => {
    if (row.type.includes('STORAGE')) return row.storageBoxData ?? [];
    return row.type ? [row.id] : [];
  });
  const hubs = [UiId.CULTIVATE_ENTER, UiId.GAMEPLAY_LIST].flatMap(
    (hub) => UiSettingLO.get(hub)?.storageBoxData?.slice(1) ?? [],
  );
  const links = [
    ...TaskEventConfigLO.getAll().flatMap(({ openFun }) => openFun?.data ?? []),
    ...ItemConfigLO.getAll().flatMap(({ gainType }) => gainType?.map(({ type }) => new GainWayJumper(type).data) ?? []),
  ].filter((uiId) => MainUIMgr.ins.checkFun(uiId));
  const leadsNowhere = (uiId: string) => !OpenUITable.ins.get(uiId) && StorageBoxMgr.ins.getOpenBox(uiId).length === 0;
  expect([...listed, ...hubs, ...links].filter(leadsNowhere)).toEqual([]);
});

test("a veteran's side menus end above the fighters", async () => {
  await arrive();
  const count = (menu: string) => game.node(`${menu}/btnOutRoot`).children.length;
  expect(count('rightMenuView')).toBeLessThanOrEqual(3);
  expect(count('leftMenuView')).toBeLessThanOrEqual(2);
});

test('the gameplay list scrolls under the click layer, once its buildings have entered', async () => {
  await arrive();
  await game.open(UiId.GAMEPLAY_LIST);
  const panel = App.gui.getUI(GameplayListScene)?.panel;
  const playEffect = vi.spyOn(App.audio, 'playEffect');
  const dragUp = () => {
    const before = panel?.content?.y ?? 0;
    const { x, y } = middleOnScreen(game.node('GameplayListScene'));
    TouchInput.ins.start(x, y);
    for (const way of [50, 100, 150]) {
      TouchInput.ins.move(x, y + way);
      game.frames();
    }
    TouchInput.ins.end(x, y + 150);
    return (panel?.content?.y ?? 0) > before;
  };
  expect([dragUp(), game.sees('itemTen/box')]).toEqual([false, false]);
  game.ms(1100);
  expect([dragUp(), game.sees('itemTen/box')]).toEqual([true, true]);
  expect(playEffect.mock.calls).toEqual([['dianji'], ['dianji']]);
  const { x, y } = middleOnScreen(game.node('itemTwo'));
  expect(TouchInput.ins.nodeAt(x, y)?.name).toBe('itemTwo');
});

test('a gift of the preview is drawn once and goes to the end; the last one turns the red point off', async () => {
  await arrive();
  const previews = FeaturesPreviewModule.ins;
  const isLit = () => RedPointMgr.ins.getRedPointVod(UiId.FEATURES_PREVIEW).checkLight();
  await game.open(UiId.FEATURES_PREVIEW);
  game.tap('FeaturesPreviewItem#1/drawBtn');
  await game.untilSeen('RewardListScene');
  expect([
    previews
      .previewList()
      .slice(-4)
      .map((row) => row.id),
    isLit(),
  ]).toEqual([[1, 2, 3, 4], true]);
  for (const { id } of previews.previewLos()) previews.updateDrawIds(id);
  game.frames(2);
  expect([isLit(), MainBtnReg.checkIsShow(UiId.FEATURES_PREVIEW)]).toEqual([false, false]);
});

test('functions that are open at the first login are recorded without a celebration', async () => {
  await arrive();
  game.ms(500);
  expect(game.sees('FunctionOnScene')).toBe(false);
  expect(ClientDataModule.ins.getValue('FUNCTION_TEMP_VERSION')).toContain('"GAMEPLAY_LIST":1');
});
