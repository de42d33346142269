import { expect, test, vi } from 'vitest';
import { GameScreen } from '#engine/camera/GameScreen';
import { EditBox } from '#engine/controls/EditBox';
import { ScrollView } from '#engine/controls/ScrollView';
import { App } from '#framework/App';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { BoundaryScene } from '#main/tasks/realm/view/BoundaryScene';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { BagModule } from '#model/bag/BagModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerNetCmd } from '#model/player/PlayerNetCmd';
import { ImageQuality, LocalSettings } from '#model/settings/LocalSettings';
import { PlayerModuleIdx } from '#net/protocol/PlayerModuleIdx';
import { CAST } from '#sandbox/cast/cast';
import { sendMail } from '#sandbox/features/mail';
import { HOUR_MS } from '#sandbox/game/WorldClock';
import { FightingPlatformRankConfigLO } from '#tables/fightingPlatform/FightingPlatformRankConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { game } from '#test/driver/GameDriver';
import { reachLevel } from '#test/driver/onServer';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { resetGame } from '#test/resetGame';
import { BUBBLES, FRAMES, HEADS, TITLES } from './dress/dressKinds';
import { PlayerInfoWin } from './other/PlayerInfoWin';

const player = () => PlayerModule.ins;

async function open(uiId: string, path: string): Promise<void> {
  await game.login({ stages: ['veteran'] });
  await game.open(uiId);
  await game.untilSeen(path);
}

test('what is owned is worn, what the server refuses is not, and a title ends with its time', async () => {
  await open(UiId.ROLE_AVATAR, 'DressItem');
  await tapAndWait('RoleAvatarView/previewAvatarBox');
  expect(game.sees('神秘人无法查看'), 'the preview is nobody to look at').toBe(false);
  game.tap('RoleAvatarView/头像框');
  await game.tapWhenSeen('dressList/鎏金');
  game.tap('RoleAvatarView/wearBtn');
  await game.until(() => player().iconOutLine === 3, 'the frame');

  PlayerNetCmd.ins.useTitle(3);
  await game.pass(300);
  expect(player().vo.title).toBeNull();

  game.tap('RoleSkinWin/称号');
  await game.tapWhenSeen('RoleTitleView/dressList/名动江湖');
  game.tap('RoleTitleView/wearBtn');
  await game.until(() => player().vo.title === 2, 'the title');
  await game.skip(3 * HOUR_MS);
  await game.until(() => game.text('RoleTitleView/hasNameTF') === '初出茅庐', 'the title to end');
  expect(player().vo.title).toBeNull();
});

test('the player’s scene leads to profile and figures, though no table knows these tabs', async () => {
  const get = UiSettingLO.get.bind(UiSettingLO);
  const unknown: unknown[] = [UiId.ROLE_INFO, UiId.ROLE_FIGURE, UiId.ROLE_TITLE];
  vi.spyOn(UiSettingLO, 'get').mockImplementation((id) => (unknown.includes(id) ? undefined : get(id)));
  await open(UiId.ROLE_ENTER, 'PlayerScene');
  await tapAndWait('PlayerScene/名帖', 'RoleSkinWin/形象');
  expect([game.sees('RoleFigureItem'), game.sees('RoleSkinWin/称号')]).toEqual([true, true]);
});

test('a new frame lights its tab, unless the player is looking there', async () => {
  await open(UiId.ROLE_AVATAR, 'DressItem');
  const isLitAfter = async (code: number) => {
    const rewards = game.player.give([{ type: 'ICON_OUTLINE', code, amount: 1 }]);
    game.player.push(PlayerModuleIdx.MODULE, PlayerModuleIdx.PUSH_UPGRADE_REWARD, { rewards });
    await game.pass(300);
    return isLit(RedPointId.ROLE_AVATAR);
  };
  expect(await isLitAfter(5)).toBe(false);
  game.tap('RoleSkinWin/称号');
  await game.untilSeen('RoleTitleView');
  expect(await isLitAfter(6)).toBe(true);
});

test('the title of a champion comes by mail, lights its tab, is worn, and stands in the profile with all that they have raised', async () => {
  await game.login({ stages: ['veteran'] });
  const { rewards } = FightingPlatformRankConfigLO.get(1) ?? {};
  sendMail(game.player, { title: '剑荡八荒赛季奖励', rewards });
  await game.open(UiId.EMAIL);
  game.tap('EmailWin/getallBtn');
  await game.closeRewards();
  game.tap('EmailWin/closeBtn');
  expect(isLit(RedPointId.ROLE_TITLE)).toBe(true);

  await game.open(UiId.ROLE_TITLE);
  await game.tapWhenSeen('RoleTitleView/dressList/八荒剑主');
  game.tap('RoleTitleView/wearBtn');
  await game.until(() => player().vo.title === 7, 'the title');
  expect(isLit(RedPointId.ROLE_TITLE)).toBe(false);
  PlayerInfoWin.openUI(player().id);
  await game.untilSeen('PlayerInfoWin/roleTitleImg');
  await game.untilSeen('PlayerInfoWin/PlayerMartItem#5');
  expect(game.text('PlayerInfoWin/fightTF')).not.toBe('0');
  expect(game.sees('PlayerCultivateItem/suoImg')).toBe(false);
});

test('a level brings things to wear, and the bonus of each is counted', async () => {
  await game.login();
  game.player.push(PlayerModuleIdx.MODULE, PlayerModuleIdx.PUSH_UPGRADE_REWARD, {
    rewards: game.player.give('1_0_1000000000'),
  });
  await game.until(() => player().level >= 100, 'the level');
  const owned = [HEADS, FRAMES, BUBBLES, TITLES].flatMap((group) => group.list().filter(({ isOwned }) => isOwned));
  const counted = player().getDressAttr();
  const missing = owned.filter(({ row }) => row.fixedValues?.some((bonus) => !counted.includes(bonus)));
  expect([owned.length > 8, missing.map(({ row }) => row.name)]).toEqual([true, []]);
});

test('the sum of all bonuses follows a level that comes while it is read, and stays where it is scrolled', async () => {
  await openAsVeteran('ROLE_ENTER');
  await tapAndWait('moreBtn');
  const panel = game.node('AccAttrBonusWin/panel').getComponent(ScrollView);
  panel?.scrollToOffset({ x: 0, y: 20 });
  const before = game.text('AccAttrBonusWin/AttrLineItem#1/valueTF');
  reachLevel(PlayerModule.ins.level + 1);
  await game.pass(500);
  expect(game.text('AccAttrBonusWin/AttrLineItem#1/valueTF')).not.toBe(before);
  expect([panel?.getScrollOffset().y, game.text('PlayerScene/expTF')]).toEqual([20, expect.stringMatching(/^0 /)]);
});

test('a figure is bought once however often it is tapped, and then worn', async () => {
  await open(UiId.ROLE_FIGURE, 'RoleFigureItem');
  game.player.push(PlayerModuleIdx.MODULE, PlayerModuleIdx.PUSH_UPGRADE_REWARD, {
    rewards: game.player.give('2_1401_100'),
  });
  await game.pass(200);
  const tokens = () => BagModule.ins.getItemByBaseID(1401)?.amount ?? 0;
  const before = tokens();
  game.tap('RoleFigureItem#5');
  game.tap('activeBtn');
  PlayerNetCmd.ins.unlockRole(1301);
  await game.tapWhenSeen('RoleUnlockWin/确定');
  expect(tokens()).toBe(before - 20);
  await game.untilGone('RoleUnlockWin');
  await game.tapWhenSeen('RoleFigureView/wearBtn');
  await game.until(() => player().usingRoleImage(1301), 'the figure');
});

test('a guest who takes another figure with the name has its bonus at once', async () => {
  await game.login({ stages: ['veteran'] });
  const { attack } = AttributeMgr.ins;
  PlayerNetCmd.ins.visitorModify('柳听风', 1101);
  await game.until(() => PlayerModule.ins.name === '柳听风', 'the name');
  expect(AttributeMgr.ins.attack).toBeGreaterThan(attack);
});

test('two taps rename once and for free; the next rename has a price and must wait', async () => {
  await open(UiId.ROLE_INFO, '改名');
  game.tap('改名');
  await game.untilSeen('changeBtn');
  expect(game.text('RoleChangeNameTips/input')).toContain('最多7个字');
  Object.assign(game.node('RoleChangeNameTips/input').getComponent(EditBox) ?? {}, { text: '柳听风' });
  game.tap('changeBtn');
  game.tap('changeBtn');
  await game.until(() => game.sees('PlayerInfoPanel/柳听风') && !game.sees('changeBtn'), 'the new name');
  expect(player().renameNum).toBe(1);

  game.tap('改名');
  await game.tapWhenSeen('changeBtn');
  await game.untilSeen('3日内已经更改过名字了');
  expect(game.sees('RoleChangeNameTips/costBox')).toBe(true);

  resetGame();
  await game.enter();
  const rename = async (name: string) => {
    PlayerNetCmd.ins.rename(name);
    await game.pass(300);
    return player().vo.name;
  };
  expect(await rename('柳听雨')).toBe('柳听风');
  await game.skip(72 * HOUR_MS);
  expect(await rename('柳听雨')).toBe('柳听雨');
});

test('settings hold at once and are kept by the server', async () => {
  await open(UiId.ROLE_SETTING, 'SettingView');
  const rates = ['powerSelect', 'powerSelect', 'frameSelect'].map((control) => {
    game.tap(`SettingView/${control}`);
    return App.appInfo.frameRate;
  });
  expect(rates).toEqual([30, 60, 30]);
  for (const control of ['LOW', 'LOW']) game.tap(`SettingView/${control}`);
  expect(GameScreen.sharpness).toBeLessThan(1);
  game.tap('SettingView/closeBtn');
  await game.pass(1000);
  resetGame();
  await game.enter();
  expect([LocalSettings.isFastFrame, LocalSettings.hasFlag(ImageQuality.LOW)]).toEqual([false, true]);
  expect(GameScreen.sharpness).toBeLessThan(1);
});

test('the realm scene asks for the rewards first, then rises and celebrates', async () => {
  await game.login({ stages: ['veteran', 'realmDone'] });
  const realm = BoundaryModule.ins.current;
  BoundaryScene.openUI();
  await game.untilSeen('BoundaryScene/upgrageBtn/领取');
  while (game.sees('BoundaryScene/可领取')) {
    game.tap('BoundaryScene/可领取');
    await game.closeRewards();
  }
  await game.tapWhenSeen('BoundaryScene/提升');
  await game.untilSeen('BoundaryUpgradeScene');
  expect(BoundaryModule.ins.current).toBe(realm + 1);
});

test('a profile whose answer was lost is asked for again', async () => {
  await game.login({ stages: ['veteran'] });
  const friend = CAST[0];
  PlayerInfoWin.openUI(friend?.id);
  game.player.line?.cut();
  await game.untilSeen(`PlayerInfoWin/${friend?.name}`);
});
