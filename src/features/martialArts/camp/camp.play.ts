import { expect, test } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { game } from '#test/driver/GameDriver';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsSkinMgr } from '../skin/MartialArtsSkinMgr';
import { MartialArtsUpgradStarScene } from '../view/MartialArtsUpgradStarScene';

async function openTab(slot: number, tab: string): Promise<MartialArtsVoData> {
  await game.login({ stages: ['veteran'] });
  const onlyId = MartialArtsModule.ins.mainSlot2Id[slot];
  await game.open(UiId.MARTIAL_ARTS_UPGRAD, [0, { onlyId }]);
  await game.pass(100);
  game
    .node('MartialArtsUpgradStarScene')
    .getComponent(MartialArtsUpgradStarScene)
    ?.getTabBtn(tab === '皮肤' ? UiId.MARTIAL_ARTS_SKIN : UiId.MARTIAL_ARTS_CAMP);
  await tapAndWait(tab);
  return MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId) as MartialArtsVoData;
}

test('every attribute is raised, the last with stand-ins for cards; the camp is chosen, and left again', async () => {
  const card = await openTab(1, '正邪');
  const { toasts } = recordTips();
  const fight = PlayerModule.ins.fight;
  for (const path of ['激活', '柔劲', '修炼', '道心', '修炼']) await tapAndWait(path);
  expect(toasts).toEqual(['升级条件未满足', '消耗不足']);

  await tapAndWait('attrPanel/MartialArtsUpStarCostItem');
  for (const path of [
    'MartialArtsUpStarSelectItem#1',
    'MartialArtsUpStarSelectItem#2',
    'MartialArtsUpStarCostsWin/确定',
    '修炼',
    '激活',
  ]) {
    await tapAndWait(path);
  }
  await tapAndWait('MartialArtsGoodOrEvilSuccessScene/closeBox');
  expect([card.campVo.level, card.kapaiIcon()]).toEqual([1, 'img_wx_kp_art8_zheng']);
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);
  expect(card.campVo.backRewards().map(({ code, amount }) => [code, amount])).toEqual([
    [1902, 2],
    [1923, 70],
  ]);

  await tapAndWait('重置');
  await tapAndWait('MartialArtsGoodOrEvilResetWin/确定');
  expect([card.isNeverCamp(), MartialArtsModule.ins.campHistoryLv(card.baseId)]).toEqual([true, 1]);
  expect(PlayerModule.ins.fight).toBeLessThan(fight);
});

test('a banner takes the place of the card, and plays its battle', async () => {
  await openTab(2, '正邪');
  await tapAndWait('晋升');
  await tapAndWait('MartialArtsGoodOrEvilSuccessScene/closeBox');
  expect(game.sees('kaPaiItem')).toBe(false);
  await tapAndWait('演武');
  await game.until(() => BattleRoomMgr.ins.isFighting, 'the preview');
});

test('a skin is paid for and worn, and only once', async () => {
  const card = await openTab(1, '皮肤');
  const { toasts } = recordTips();
  expect(MartialArtsSkinMgr.ins.hasRedPoint(card.baseId)).toBe(true);
  const fights = [PlayerModule.ins.fight];
  await tapAndWait('洛水神女');
  for (let taps = 0; taps < 3; taps++) {
    await tapAndWait('MartialArtsSkinView/sureBtn');
    fights.push(PlayerModule.ins.fight);
  }
  expect(new Set(fights).size).toBe(3);
  expect(card.kapaiIcon()).toBe('img_wx_kp_skin801');
  expect(toasts).toEqual(['当前已穿戴该皮肤']);
  expect(MartialArtsSkinMgr.ins.hasRedPoint(card.baseId)).toBe(false);
});
