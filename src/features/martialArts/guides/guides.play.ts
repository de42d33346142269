import { expect, test } from 'vitest';
import { starId } from '#sandbox/tables/martialArts/martialArts';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { gain } from '#test/driver/onServer';
import { MartialArtsDeployMgr } from '../deploy/MartialArtsDeployMgr';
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

test('a card that its own kind keeps out is led to as well: the deployed one goes first', async () => {
  await game.login();
  gain([5, 6].map((star) => `209_${starId(26, star)}_1`).join());
  await game.pass(500);
  const cardOf = (star: number) => MartialArtsModule.ins.cards.find((card) => card.baseId === 26 && card.star === star);
  await MartialArtsDeployMgr.ins.deploy(false, cardOf(5)?.onlyId ?? 0);
  const [strongest, weakest] = ['MartialArtsDeplaoyOverItem#1', 'MartialArtsDeplaoyOverItem#2'];
  const template = 'MartialArtsDeployReplaceGuide';
  await followGuide(template, 'martialArtsBtn', 'deployBtn', weakest, strongest);
  await followGuide(template, strongest);
  expect(cardOf(6)?.isWear()).toBe(true);
});
