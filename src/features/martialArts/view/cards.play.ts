import { expect, test } from 'vitest';
import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { MartialArtsSelectMgr } from '../growth/MartialArtsSelectMgr';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { MartialArtsConfig } from '../model/rows/MartialArtsConfig';
import { MartialArtsDetailWin } from './MartialArtsDetailWin';

const selected = () => MartialArtsSelectMgr.ins.selectMartialArtsVo();

test('a card of the filtered overview steps through that filter, and its tab outlives the step', async () => {
  await game.login({ stages: ['veteran'] });
  game.tap('martialArtsBtn');
  await game.untilSeen('MartialArtsOverItem');
  game.tap('MartialArtsTypeBtn#1');
  game.frames(2);
  game.tap('MartialArtsOverItem#1');
  await game.untilSeen('kaPaiItem');
  expect([selected()?.baseLo.name, game.sees('preBtn')]).toEqual(['烈阳掌', false]);
  expect(middleOnScreen(game.node('CommonFrameTabBtn#7')).x).toBeLessThan(middleOnScreen(game.node('nextBtn')).x + 40);

  game.tap('bondBox');
  await game.untilSeen('MartialArtsMutualismWin');
  game.tap('MartialArtsMutualismWin/closeBtn');
  game.tap('CommonFrameTabBtn#2');
  game.tap('nextBtn');
  await game.untilSeen('MartialArtsStarView');
  expect([selected()?.baseLo.name, game.sees('潜修')]).toEqual(['伏虎拳', false]);

  game.tap('MartialArtsUpgradStarScene/closeBtn');
  await game.until(() => !selected(), 'the selection to end');
});

test('a level-up reaches the hero of the idle battle', async () => {
  await game.login({ stages: ['veteran'], idleBattle: true });
  const attack = () => HangBattleMgr.ins.serverBattle?.mainRole?.getAttr('ATTACK') ?? 0;
  await game.until(() => attack() > 0, 'the idle battle');
  const before = attack();
  await game.open(UiId.MARTIAL_ARTS_UPGRAD);
  await game.untilSeen('MartialArtsUpgradView');
  game.tap('MartialArtsUpgradView/upgradBtn');
  await game.untilSeen('MartialArtsUpgradAttrChangeScence');
  await game.until(() => attack() > before, 'harder blows');
  await game.untilGone('MartialArtsUpgradAttrChangeScence');
});

test("without a card there is no card's scene", async () => {
  await game.login();
  const model = MartialArtsModule.ins;
  model.updateMaDecompose(model.martialArtsOnlyIds());
  MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_UPGRAD);
  await game.pass(500);
  expect(game.sees('MartialArtsUpgradStarScene')).toBe(false);
});

test('the detail window shows the top of a kind, then its beginning, and leads to its features', async () => {
  await game.login();
  const kind = MartialArtsConfig.get(8);
  const level = (text: string) =>
    game.until(() => game.sees('sheetBox') && game.text('sheetBox/levelTF') === text, text);
  MartialArtsDetailWin.openUI(kind);
  await level('130/130');
  expect(game.sees('limitTF')).toBe(true);
  await game.pass(500);
  MartialArtsDetailWin.openUI2(kind);
  await level('1/10');
  expect(game.sees('limitTF')).toBe(false);
  game.tap('featureItem');
  await game.untilSeen('MartialArtsFeatureItem#4');
});
