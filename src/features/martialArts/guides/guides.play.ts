import { expect, test } from 'vitest';
import { GuideMgr } from '#main/guides/GuideMgr';
import { starId } from '#sandbox/tables/martialArts/martialArts';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { gain } from '#test/driver/onServer';
import { MartialArtsDeployMgr } from '../deploy/MartialArtsDeployMgr';
import { MartialArtsNetCmd } from '../MartialArtsNetCmd';
import { MartialArtsModule } from '../model/MartialArtsModule';

const toCard = ['martialArtsBtn', 'MartialArtsOverItem#2'];

test.each([
  [
    'MartialArtsDeployReplaceGuide',
    ['martialArtsBtn', 'deployBtn', '主攻', 'MartialArtsDeplaoyOverItem#1', 'MartialArtsDeplaoyOverItem#1'],
  ],
  ['MartialArtsHandbookGuide', ['martialArtsBtn', '图鉴', 'MartialArtsHandbookView/onekeyBtn']],
  [
    'MartialArtsZhaoshiWearGuide',
    ['martialArtsBtn', 'MartialArtsOverItem#1', 'MartialArtsZhaoshiEnterItem#3', '穿戴#1'],
  ],
  ['MartialArtsCultivateGuide', [...toCard, '潜修', 'MartialArtsCultivateMaterialItem#2/coverBox', 'wearBtn']],
  [
    'MartialArtsCultivateComposeGuide',
    [...toCard, '潜修', 'MartialArtsCultivateMaterialItem#4/coverBox', 'ingredientBox/materialCell#1', 'composeBtn'],
  ],
])('%s leads to its button', async (template, paths) => {
  await game.login({ stages: ['veteran'] });
  // The first card of the overview has nothing to do with its materials.
  const model = MartialArtsModule.ins;
  model.martialArtsVoToOnlyId(model.mainSlot2Id[2])?.updateMaterialIds({ 0: 2, 1: 4, 2: 5, 3: 6 });
  await game.pass(500);
  await followGuide(template, ...paths);
});

test('a better card takes the place of the deployed one of its kind, though a weaker one is deployed', async () => {
  await game.login();
  gain([5, 6].map((star) => `209_${starId(26, star)}_1`).join());
  await game.pass(500);
  const cardOf = (star: number) => MartialArtsModule.ins.cards.find((card) => card.baseId === 26 && card.star === star);
  void MartialArtsDeployMgr.ins.deploy(false, cardOf(5)?.onlyId ?? 0);
  await game.until(() => !!cardOf(5)?.isWear(), 'the card to stand there');
  const [first, second] = ['MartialArtsDeplaoyOverItem#1', 'MartialArtsDeplaoyOverItem#2'];
  await followGuide('MartialArtsDeployReplaceGuide', 'martialArtsBtn', 'deployBtn', first, second);
  expect(MartialArtsModule.ins.deployBaseIds()).toEqual([1, 26]);
  expect(cardOf(6)?.isWear()).toBe(true);
});

test('no card is taken off for one that the scene does not offer', async () => {
  await game.login();
  gain(`${[5, 6].map((star) => `209_${starId(26, star)}_1`).join()},2_1102_20,0_0_5000`);
  await game.pass(500);
  const [trained] = MartialArtsModule.ins.cards.filter((card) => card.baseId === 26 && card.star === 5);
  void MartialArtsDeployMgr.ins.deploy(false, trained?.onlyId ?? 0);
  await game.until(() => !!trained?.isWear(), 'the card to stand there');
  MartialArtsNetCmd.ins.levelUp(trained?.onlyId ?? 0, 1);
  await game.pass(1500);
  GuideMgr.ins.check(GuideSettingLO.getMultiOne(['template'], ['MartialArtsDeployReplaceGuide']));
  await game.pass(500);
  expect(game.sees('GuideHandItem')).toBe(false);
});

test('the hand leads out of a filter that hides the card', async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(500);
  const template = 'MartialArtsZhidingStarUpgradGuide';
  await followGuide(template, 'martialArtsBtn');
  const special = 'MartialArtsOverView/MartialArtsTypeBtn#7';
  game.tap(special);
  await game.pass(500);
  await followGuide(template, special);
});
