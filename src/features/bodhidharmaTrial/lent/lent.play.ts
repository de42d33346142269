import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { MartialArtsType } from '#features/martialArts/model/MartialArtsType';
import { DAY_MS } from '#framework/core/durations';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { RewardSO } from '#model/reward/RewardSO';
import { DharmaModuleIdx as Idx } from '#net/protocol/DharmaModuleIdx';
import bodhidharmaTrial from '#sandbox/features/bodhidharmaTrial';
import { otherLentArts } from '#sandbox/martialArts/lentArts';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { lose } from '#test/driver/onServer';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { DharmaModule } from '../DharmaModule';

const CARD = 'MartialArtsDeplaoyOverItem';
const lent = () => DharmaModule.ins.lent;
const deployed = () => lent().deployedCards.map(({ baseLo }) => baseLo.name);
const wearers = () =>
  lent()
    .getMartialArtsVos()
    .filter((card) => DharmaModule.ins.lentMoves.getZhaoShiIds(card).length > 0);

async function hold(path: string): Promise<void> {
  const { x, y } = middleOnScreen(game.node(path));
  TouchInput.ins.start(x, y);
  await game.pass(1000);
  TouchInput.ins.end(x, y);
  await game.pass(700);
}

async function tap(path: string): Promise<void> {
  game.tap(path);
  await game.pass(700);
}

test('lent cards go into the slots of the trial, fight there, and stand there after the next login', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('BODBIDHARMA_TRAIL_LINEUP');
  await game.untilSeen(CARD);
  const { toasts } = recordTips();
  // Of two quick taps one is sent: the second was made from the old lineup.
  game.tap(`${CARD}#1`);
  game.tap(`${CARD}#2`);
  await game.pass(700);
  expect(deployed()).toEqual(['降魔杵']);
  await tap(`${CARD}#2`);
  expect([deployed().length, toasts]).toEqual([2, []]);
  const [before] = lent().deployedCards;
  game.player.world.cutLines();
  await game.until(
    () =>
      lent().getMartialArtsVos().length > 0 &&
      !lent()
        .getMartialArtsVos()
        .includes(before as never),
    'the reconnection',
  );
  expect(deployed().length).toBe(2);
  await game.pass(1000);
  await tap('BodbidharmaTrailLineupScene/battleEnterBtn');
  await game.untilSeen('Battle1vN1v1UIRoom');
});

test('other arts are borrowed once a day for nothing, then for a price; every time the slots are emptied', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('BODBIDHARMA_TRAIL_LINEUP');
  await game.untilSeen(CARD);
  const refresh = 'BodbidharmaTrailLineupScene/refreshBtn';
  const ids = () =>
    lent()
      .getMartialArtsVos()
      .map(({ onlyId }) => onlyId);
  expect([game.text(refresh), isLit('BODBIDHARMA_TRAIL_FREE')]).toEqual(['免费换', true]);
  const before = ids();
  // Of two quick taps the second would pay.
  game.tap(refresh);
  await game.pass(150);
  await tap(refresh);
  expect(DharmaModule.ins.info.refreshTimes).toBe(1);
  expect(ids().filter((id) => before.includes(id))).toEqual([]);
  expect([game.text(refresh), isLit('BODBIDHARMA_TRAIL_FREE')]).toEqual(['换一批', false]);

  await tap(`${CARD}#1`);
  expect(deployed().length).toBe(1);
  const gold = () => new RewardSO('0_1_1').parser?.getTotalNum() ?? 0;
  const owned = gold();
  await tap(refresh);
  await tap('ConfirmWin/sureBtn');
  expect([owned - gold(), deployed(), DharmaModule.ins.info.mainSlot2Id]).toEqual([50, [], {}]);

  // Midnight passes over the question, and the first change of the new day is free, also for a player without money.
  await tap(`${CARD}#1`);
  await tap(refresh);
  lose(`0_1_${gold()}`);
  await game.skip(DAY_MS);
  await tap('ConfirmWin/sureBtn');
  expect([deployed(), DharmaModule.ins.info.refreshTimes]).toEqual([[], 1]);
});

test('a new day may lend other arts: those of yesterday leave the slots', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('BODBIDHARMA_TRAIL_LINEUP');
  await game.untilSeen(CARD);
  await tap(`${CARD}#1`);
  const state = game.player.stateOf(bodhidharmaTrial);
  const beginDay = () => game.player.push(Idx.MODULE, Idx.PUSH_DAILY_RESET, { maInfoMap: state.maInfoss });
  beginDay();
  await game.pass(700);
  expect(deployed().length).toBe(1);
  state.maInfoss = otherLentArts(state.maInfoss);
  await hold(`${CARD}#1`);
  await game.untilSeen('BodbidharmaTrailMarDetailScene');
  beginDay();
  await game.untilGone('BodbidharmaTrailMarDetailScene');
  expect([deployed(), state.mainSlot2Id]).toEqual([[], {}]);
  await tap(`${CARD}#1`);
  expect(deployed().length).toBe(1);
});

test('a move goes from one lent card to another, and the player’s own cards keep theirs', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('BODBIDHARMA_TRAIL_LINEUP');
  await game.untilSeen(CARD);
  await hold(`${CARD}#1`);
  await tap('MartialArtsZhaoshiEnterItem#1');
  // Of two quick taps the second would fill the next slot with the next move.
  game.tap('MartialArtsZhaoshiSelectItem#1/sureBtn');
  await game.pass(150);
  await tap('MartialArtsZhaoshiSelectItem#1/sureBtn');
  const [first] = wearers();
  expect(first?.baseLo.name).toBe('降魔杵');
  expect(first && DharmaModule.ins.lentMoves.getZhaoShiIds(first).length).toBe(1);
  await tap('BodbidharmaTrailZhaoshiSelectWin/closeBtn');
  await tap('BodbidharmaTrailMarDetailScene/nextBtn');
  await tap('MartialArtsZhaoshiEnterItem#1');
  await tap('BodbidharmaTrailZhaoshiSelectWin/已穿戴');
  await tap('MartialArtsZhaoshiSelectItem#1/sureBtn');
  await tap('ConfirmWin/sureBtn');
  const [second, ...others] = wearers();
  expect([others, second === first]).toEqual([[], false]);
  game.player.world.cutLines();
  await game.until(
    () =>
      !lent()
        .getMartialArtsVos()
        .includes(second as never),
    'the reconnection',
  );
  expect(wearers().map(({ onlyId }) => onlyId)).toEqual([second?.onlyId]);
});

test.each([
  ['request', 0],
  ['reply', 1],
] as const)('when the line breaks at the %s for a move, %i cards wear it, as the server has it', async (at, count) => {
  await game.login({ stages: ['veteran'] });
  await game.open('BODBIDHARMA_TRAIL_BASE');
  await game.pass(700);
  await tap('MartialArtsZhaoshiEnterItem#1');
  const { loginCount } = ModuleMgr.ins;
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.ZHAOSHI_USE, at });
  await tap('MartialArtsZhaoshiSelectItem#1/sureBtn');
  await game.until(() => ModuleMgr.ins.loginCount > loginCount, 'the new line');
  expect(wearers().length).toBe(count);
});

test('the server keeps the slot of the footwork for footwork', async () => {
  await game.login({ stages: ['veteran'] });
  const { toasts } = recordTips();
  const lineup = lent();
  const [art] = lineup.getMartialArtsVos().filter((card) => card.battleType === MartialArtsType.XIN_FA);
  const [footwork, other] = lineup.assistDeployLos();
  if (!art || !footwork || !other) throw new Error('The sample has no such card or slot');
  await Promise.all([lineup.deploy(true, art.onlyId), game.pass(500)]);
  await Promise.all([lineup.changeDeployPos(other, footwork), game.pass(500)]);
  expect([lineup.cardIn(other), lineup.cardIn(footwork)]).toEqual([art, undefined]);
  expect(toasts.at(-1)).toContain('该功法不能放入此阵位');
});
