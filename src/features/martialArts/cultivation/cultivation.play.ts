import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import mail from '#sandbox/features/mail';
import martialArts from '#sandbox/features/martialArts';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { tapAndWait } from '#test/driver/tapAndWait';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsSkinMgr } from '../skin/MartialArtsSkinMgr';
import { MartialArtsUpgradStarScene } from '../view/MartialArtsUpgradStarScene';
import { CultivationModule } from './CultivationModule';
import { MATERIAL_REWARD } from './cultivationLines';

function cardIn(slot: number): MartialArtsVoData {
  const [card] = MartialArtsModule.ins.cardsOf([MartialArtsModule.ins.mainSlot2Id[slot] ?? 0]);
  if (!card) throw new Error(`No card is in slot ${slot}`);
  return card;
}

async function openCard(slot: number): Promise<MartialArtsVoData> {
  await game.login({ stages: ['veteran', 'rich'] });
  await game.open(UiId.MARTIAL_ARTS_UPGRAD, [0, { onlyId: cardIn(slot).onlyId }]);
  await game.pass(100);
  game
    .node('MartialArtsUpgradStarScene')
    .getComponent(MartialArtsUpgradStarScene)
    ?.getTabBtn(UiId.MARTIAL_ARTS_CULTIVATE);
  await tapAndWait('潜修');
  return cardIn(slot);
}

test('one material is worn, and one composed two levels deep finds its slot by itself', async () => {
  const card = await openCard(1);
  const fight = PlayerModule.ins.fight;
  await tapAndWait('MartialArtsCultivateMaterialItem#2/coverBox');
  await tapAndWait('镶嵌');
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);

  await tapAndWait('MartialArtsCultivateMaterialItem#4/coverBox');
  expect(game.text('targetItem/amountTF')).toBe('1/0');
  await tapAndWait('ingredientBox/materialCell#1');
  await tapAndWait('composeBtn');
  await tapAndWait('MartialArtsCultivateComposeResultWin/确定');
  expect(game.text('targetItem/nameTF')).toBe('沉月玉');
  game.tap('一键合成');
  // The answer has not come by then.
  game.ms(500);
  const { x, y } = middleOnScreen(game.node('一键合成'));
  TouchInput.ins.start(x, y);
  await game.until(() => CultivationModule.ins.material2Num(5) > 0, 'the answer');
  TouchInput.ins.end(x, y);
  await tapAndWait('MartialArtsCultivateComposeResultWin/确定');
  await game.untilGone('MartialArtsCultivateComposeWin');
  expect(card.materialMap).toEqual({ 0: 1, 1: 3, 3: 5 });
  expect([1, 2, 3, 5].map((id) => CultivationModule.ins.material2Num(id))).toEqual([113, 0, 56, 0]);
});

test('a tier takes a copy and brings a skin; a reset gives the copy back', async () => {
  const card = await openCard(3);
  const copies = () => MartialArtsModule.ins.martialArtsOnlyIdsToBaseId(card.baseId)?.length ?? 0;
  const before = copies();
  // The first copy is a good one: the tier has to take another.
  const [raised] = MartialArtsModule.ins.cardsOf(card.cultivationVo.copiesToSpend());
  raised?.updateOnekeyLevel(60, 6);
  const others = game.player
    .stateOf(martialArts)
    .vos.filter(({ id, baseId }) => baseId === card.baseId && id !== card.onlyId);
  for (const copy of others) copy.materialIds = { 0: 1 };
  await tapAndWait('MartialArtsCultivateView/sureBtn');
  await tapAndWait('MartialArtsCultivateUpTierWin/closeBox');
  const letter = game.player.stateOf(mail).receives.at(-1);
  expect(letter?.attachment).toEqual([{ type: MATERIAL_REWARD, code: 1, amount: 1 }]);
  expect([card.tierLv, copies(), raised?.isOwned]).toEqual([5, before - 1, true]);
  expect(MartialArtsSkinMgr.ins.isActive(605)).toBe(true);

  const dew = CultivationModule.ins.material2Num(1);
  const promised = card.cultivationVo
    .materialBackRewards()
    .find(({ type, code }) => type === MATERIAL_REWARD && code === 1);
  await tapAndWait('预览');
  await tapAndWait('MartialArtsCultivateTierWin/重置');
  await tapAndWait('MartialArtsCultivateResetWin/确定');
  expect([card.isNeverCultivate(), copies()]).toEqual([true, before]);
  expect(CultivationModule.ins.material2Num(1) - dew).toBe(promised?.amount);
});

test.each([
  [{ 1: 12, 3: 3 }, true],
  // Either branch alone could be paid.
  [{ 1: 11, 3: 3 }, false],
  [{ 1: 7, 2: 1, 3: 3 }, true],
  [{ 1: 99, 3: 2 }, false],
])('an ingredient that two branches need counts once: %j', async (stock, canCompose) => {
  await game.login({ stages: ['veteran'] });
  CultivationModule.ins.updateOneKeyCompose(stock);
  expect(CultivationModule.ins.topOneKeyComposeMateria(5, 1, false)).toBe(canCompose);
});
