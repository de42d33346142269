import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { tapAndWait } from '#test/driver/tapAndWait';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { MartialArtsZhaoshiMgr } from './MartialArtsZhaoshiMgr';

const moves = () => MartialArtsZhaoshiMgr.ins;
const mainCard = (slot: number) => MartialArtsModule.ins.mainSlot2Id[slot] ?? 0;

test('a free move is worn, another is taken from a second card, and the lineup gains their skills', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.MARTIAL_ARTS_UPGRAD);
  await tapAndWait('MartialArtsZhaoshiEnterItem#2');
  const fight = PlayerModule.ins.fight;
  await tapAndWait('穿戴#1');
  expect(moves().zhaoshiWearBaseIds(mainCard(1))).toEqual([13, 11]);
  expect(PlayerModule.ins.fight).toBe(fight + (moves().zhaoshiVo(11)?.curStageLo?.fight ?? NaN));
  expect(MartialArtsModule.ins.getLineupSkills().map(({ tag }) => tag)).toContain('ZHAOSHI_11');

  await tapAndWait('心融天地');
  await tapAndWait('卸下');
  await tapAndWait('MartialArtsZhaoshiWin/closeBtn');
  await tapAndWait('MartialArtsZhaoshiEnterItem#2');
  await tapAndWait('已穿戴');
  await tapAndWait('替换#1');
  await tapAndWait('ConfirmWin/确定');
  expect([1, 2].map((slot) => moves().zhaoshiWearBaseIds(mainCard(slot)))).toEqual([[11, 3], [2]]);
});

test('of two moves that are tapped at once the only slot takes the first', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.MARTIAL_ARTS_UPGRAD, [0, { onlyId: mainCard(5) }]);
  await tapAndWait('MartialArtsZhaoshiEnterItem#1');
  game.tap('穿戴#1');
  game.tap('穿戴#2');
  await game.untilGone('MartialArtsZhaoshiSelectWin');
  expect(moves().zhaoshiWearBaseIds(mainCard(5))).toEqual([11]);
});

test('a move is raised to its last stage, whose window then closes; one key raises the levels of the rest', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.MARTIAL_ARTS_ENTER);
  await tapAndWait('心法');
  await tapAndWait('燕回诀');
  await tapAndWait('MartialArtsZhaoshiStageWin/upBtn');
  expect(moves().zhaoshiVo(1)?.stage).toBe(5);
  expect(game.sees('MartialArtsZhaoshiStageWin')).toBe(false);

  const fight = PlayerModule.ins.fight;
  await tapAndWait('一键升级');
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);
  expect(game.sees('MartialArtsZhaoshiView/onekeyBtn')).toBe(false);
});

test('the moves of a card that is spent on a breakthrough are free again', async () => {
  await game.login({ stages: ['veteran'] });
  const model = MartialArtsModule.ins;
  const spare = model.cards.find((card) => !card.isWear())?.onlyId ?? 0;
  moves().updateZhaoShiUse({ 11: spare });
  model.updateStageUp(mainCard(1), [{ martialArtsId: spare, itemId: 0 }]);
  expect(moves().zhaoshiWearOrNoBaseIds(false)).toContain(11);
});

test('an open window keeps its move over a reconnection, and closes when the move is spent', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.MARTIAL_ARTS_UPGRAD);
  await tapAndWait('心融天地');
  const before = moves().zhaoshiVo(13);
  game.player.line?.cut();
  await game.until(() => moves().zhaoshiVo(13) !== before, 'the reconnection');
  await tapAndWait('推演');
  expect(moves().zhaoshiVo(13)?.level).toBe(13);

  const extra = moves().zhaoshiFight() - (moves().zhaoshiVo(13)?.curStageLo?.fight ?? NaN);
  moves().writeCost({ type: 'ZHAO_SHI', code: 13, amount: 1, contents: { zhaoShiId: 13 } });
  await game.untilGone('MartialArtsZhaoshiWin');
  expect(moves().zhaoshiFight()).toBe(extra);
  expect(moves().zhaoshiWearBaseIds(mainCard(1))).toEqual([]);
});

test.each([
  ['the window of a last stage', ['燕回诀', 'MartialArtsZhaoshiStageWin/upBtn']],
  ['all stages by one key', ['一键升阶']],
])('a second quick tap after %s raises no levels', async (_, paths) => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.MARTIAL_ARTS_ENTER);
  await tapAndWait('心法', ...paths.slice(0, -1));
  const levels = () =>
    moves()
      .zhaoshiVos()
      .map(({ level }) => level);
  const before = levels();
  const at = middleOnScreen(game.node(paths.at(-1) ?? ''));
  game.tapAt(at);
  await game.until(() => moves().zhaoshiVo(1)?.stage === 5, 'the stage');
  for (let taps = 0; taps < 2; taps++) {
    await game.pass(100);
    game.tapAt(at);
  }
  await game.pass(1000);
  expect(levels()).toEqual(before);
});
