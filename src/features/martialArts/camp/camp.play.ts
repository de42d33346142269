import { expect, test, vi } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { Label } from '#engine/text/Label';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { game } from '#test/driver/GameDriver';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsZhaoshiMgr } from '../moves/MartialArtsZhaoshiMgr';
import { MartialArtsUpgradAttrChangeScence } from '../view/MartialArtsUpgradAttrChangeScence';
import { MartialArtsCampMgr } from './MartialArtsCampMgr';
import { MartialArtsCampAttrDetailTips } from './tips/MartialArtsCampAttrDetailTips';

async function openCamp(slot: number): Promise<MartialArtsVoData> {
  await game.login({ stages: ['veteran'] });
  const onlyId = MartialArtsModule.ins.mainSlot2Id[slot];
  await game.open(UiId.MARTIAL_ARTS_UPGRAD, [UiId.MARTIAL_ARTS_CAMP, { onlyId }]);
  return MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId) as MartialArtsVoData;
}

const pickStandIns = () =>
  tapAndWait(
    'attrPanel/MartialArtsUpStarCostItem',
    'MartialArtsUpStarSelectItem#1',
    'MartialArtsUpStarSelectItem#2',
    'MartialArtsUpStarCostsWin/确定',
  );

test('every attribute is raised, the last with stand-ins for cards; the camp is chosen, and left again', async () => {
  const card = await openCamp(1);
  const { toasts } = recordTips();
  await tapAndWait('激活');
  const fight = PlayerModule.ins.fight;
  await tapAndWait('柔劲 0级', '修炼', '道心 0级', '修炼');
  expect(toasts).toEqual(['升级条件未满足', '消耗不足']);

  await pickStandIns();
  await tapAndWait('修炼', '激活', 'MartialArtsGoodOrEvilSuccessScene/closeBox');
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

test('the panel of the camp does not come back once the player has turned to another attribute', async () => {
  const card = await openCamp(1);
  await tapAndWait('柔劲 0级', '修炼', '道心 0级');
  await pickStandIns();
  await tapAndWait('修炼', '刚劲 1级');
  await game.pass(3000);
  expect([card.campVo.isCanUpgrad(), game.sees('attrPanel')]).toEqual([true, true]);
});

test('each success has its own late pop-up, unless its card has gone by then', async () => {
  const { onlyId, campVo } = await openCamp(1);
  const popUps = vi.spyOn(MartialArtsUpgradAttrChangeScence, 'showGains');
  const raise = () => MartialArtsCampMgr.ins.updateCampAttrActive(onlyId, campVo.campAttrIds[0] ?? 0, []);
  raise();
  await game.pass(500);
  raise();
  await game.pass(2100);
  expect(popUps).toHaveBeenCalledTimes(2);
  raise();
  MartialArtsModule.ins.updateMaDecompose([onlyId]);
  await game.pass(2100);
  expect(popUps).toHaveBeenCalledTimes(2);
});

test('a spare card shows its own gain, also when the card spent on it wore a move', async () => {
  await game.login({ stages: ['veteran'] });
  const spares = MartialArtsModule.ins.cards.filter((card) => !card.isWear() && card.campVo.campAttrIds[0]);
  const [card, spent] = spares as [MartialArtsVoData, MartialArtsVoData];
  MartialArtsZhaoshiMgr.ins.updateZhaoShiUse({ 1: spent.onlyId });
  const { fight } = card;
  const changes = vi.spyOn(FightChangeScene, 'showEffectWin');
  const costs = [[{ martialArtsId: spent.onlyId, itemId: null }]];
  MartialArtsCampMgr.ins.updateCampAttrActive(card.onlyId, card.campVo.campAttrIds[0] ?? 0, costs);
  expect(changes).toHaveBeenLastCalledWith(card.fight, card.fight - fight);
});

test('a banner takes the place of the card, and plays its battle', async () => {
  await openCamp(2);
  await tapAndWait('晋升');
  await tapAndWait('MartialArtsGoodOrEvilSuccessScene/closeBox');
  expect(game.sees('kaPaiItem')).toBe(false);
  await tapAndWait('演武');
  await game.until(() => BattleRoomMgr.ins.isFighting, 'the preview');
});

test('before its first level an attribute of a camp stands at 0 and no level is bright', async () => {
  const card = await openCamp(1);
  const untrained = card.campVo.campAttrIds.find((id) => card.campVo.campAttrLv(id) < 1);
  await game.untilSeen('激活');
  await TipsMgr.show(game.node('激活'), MartialArtsCampAttrDetailTips, card.onlyId, untrained ?? 0);
  game.frames(2);
  const tips = TipsMgr.ins.tips as MartialArtsCampAttrDetailTips;
  const colors = tips.panel.content?.children.map((row) => row.getComponentInChildren(Label)?.fontColor);
  expect([tips.levelTF.text, colors]).toEqual(['0级', Array(5).fill('#878C91')]);
});
