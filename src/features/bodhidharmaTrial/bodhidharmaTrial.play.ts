import { expect, test } from 'vitest';
import { BattleSkillCardItem } from '#battle/view/hud/cards/BattleSkillCardItem';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { DAY_MS } from '#framework/core/durations';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { BattleModuleIdx as Battle } from '#net/protocol/BattleModuleIdx';
import { DharmaModuleIdx as Idx } from '#net/protocol/DharmaModuleIdx';
import bodhidharmaTrial from '#sandbox/features/bodhidharmaTrial';
import { world } from '#sandbox/game/acceptPlayer';
import { shownBelow } from '#test/driver/findShown';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { DharmaModule } from './DharmaModule';

const ENTER = 'BodhidharmaTrialReadyScene/enterBtn';
const SUMMARY = 'AutoBattleResultWin';
const wave = () => DharmaModule.ins.wave;
const room = () => BattleRoomMgr.ins.getBattleRoom('DHARMA');

/** The veteran has come to wave 18, and begins anew behind the fifteenth. */
async function challenge(): Promise<void> {
  await game.login({ stages: ['veteran'] });
  await game.open('BODBIDHARMA_TRAIL');
  await game.pass(1000);
  game.tap(ENTER);
  await game.untilSeen('Battle1vN1v1UIRoom');
}

test('a run goes on in one room, is given up with one summary, and starts anew behind the best wave', async () => {
  await challenge();
  const first = room();
  for (const won of [16, 17]) await game.until(() => wave() === won, `the victory over wave ${won}`);
  expect(room()).toBe(first);
  await game.untilSeen('DarkSingleBossComingWin');
  game.tap('Battle1vN1v1UIRoom/退出');
  await game.tapWhenSeen('ConfirmWin/sureBtn');
  await game.untilSeen(SUMMARY);
  await game.pass(500);
  expect([game.text(`${SUMMARY}/titleTF`), wave()]).toEqual(['通关第17波', 15]);
  await game.pass(1000);
  game.tap(`${SUMMARY}/sureBtn`);
  await game.pass(1000);
  expect([game.text(ENTER), DharmaModule.ins.tempWave]).toEqual(['挑战', 15]);
});

test.each(['refusal', 'reply'] as const)(
  'a run in the background whose next wave ends with a lost %s has a summary',
  async (at) => {
    await challenge();
    BattleRoomMgr.ins.hide('DHARMA');
    world.cuts.push({ module: Idx.MODULE, command: Idx.CHALLENGE, at });
    await game.untilSeen(SUMMARY);
    await game.pass(500);
    expect(game.text(`${SUMMARY}/titleTF`)).toBe('通关第16波');
  },
);

test.each(['request', 'refusal'] as const)('a victory that ends with a lost %s is fought for again', async (at) => {
  await challenge();
  const trial = () => game.player.stateOf(bodhidharmaTrial);
  world.cuts.push({ module: Battle.MODULE, command: Battle.UPLOAD_BATTLE_RESULT, at });
  const { loginCount } = ModuleMgr.ins;
  await game.until(() => world.cuts.length === 0, 'the end of the battle');
  if (at === 'request') await game.until(() => ModuleMgr.ins.loginCount > loginCount, 'the new line');
  await game.pass(at === 'request' ? 12_000 : 2000);
  expect([wave(), trial().wave]).toEqual([15, 15]);
  await game.until(() => wave() === 16, 'the victory');
  expect(trial().wave).toBe(16);
});

test('the question about giving up goes with the screen, and when the duel begins', async () => {
  await challenge();
  const ask = async () => {
    game.tap('Battle1vN1v1UIRoom/退出');
    await game.untilSeen('ConfirmWin');
  };
  await game.pass(5000);
  await ask();
  BattleRoomMgr.ins.hide('DHARMA');
  await game.untilGone('ConfirmWin');
  BattleRoomMgr.ins.show('DHARMA');
  await ask();
  await game.untilSeen('Battle1vN1v1UIRoom/enemyInfoView');
  await game.untilGone('ConfirmWin');
});

test('the duel begins with every card out of its shade', async () => {
  await challenge();
  await game.untilSeen('Battle1vN1v1UIRoom/enemyInfoView');
  game.frames(1);
  const cards = shownBelow(game.node('Battle1vN1v1UIRoom')).flatMap(
    (node) => node.getComponent(BattleSkillCardItem) ?? [],
  );
  const shades = cards.map(({ cdImg }) => cdImg.fillRange);
  expect([shades.length, Math.max(...shades)]).toEqual([8, 0]);
});

test('midnight breaks a run off, and shows what it has won', async () => {
  await challenge();
  await game.until(() => wave() === 16, 'the first victory');
  await game.pass(3000);
  await game.skip(DAY_MS);
  await game.untilSeen('ConfirmWin');
  expect([room(), wave()]).toEqual([undefined, 15]);
  await game.untilSeen('RewardListScene');
});

test('one claim takes all first rewards; a row that is still to be done leads to the trial right under it', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('BODBIDHARMA_TRAIL');
  await game.pass(1000);
  game.tap('BodhidharmaTrialReadyScene/rewBox');
  await game.tapWhenSeen('BodbidHarmaTralAchWin/领取');
  await game.closeRewards();
  await game.pass(400);
  expect(DharmaModule.ins.firsts.due).toEqual([]);
  game.tap('BodbidHarmaTralAchWin/TaskRow#1/goBtn');
  await game.untilGone('BodbidHarmaTralAchWin');
  expect(game.sees(ENTER)).toBe(true);
});

test('the hand leads home from wherever the player is, and into the battle', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('CULTIVATE_ENTER');
  await game.pass(1000);
  await followGuide('DharmaBattleGuide', 'homeBtn', 'leftMenuView/pickBtn', 'btnInRoot/BODBIDHARMA_TRAIL', ENTER);
  await game.untilSeen('Battle1vN1v1UIRoom');
});
