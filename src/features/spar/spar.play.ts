import { expect, test } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { SparModuleIdx as Idx } from '#net/protocol/SparModuleIdx';
import spar from '#sandbox/features/spar';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { duel } from '#test/battle/duel';
import { finishBattle } from '#test/driver/finishBattle';
import { game } from '#test/driver/GameDriver';
import { tapAndWait } from '#test/driver/tapAndWait';
import { SparModule } from './SparModule';

const left = () => SparModule.ins.reminSparDailyDrawTimes;

async function openChat(stages: string[]): Promise<void> {
  await game.login({ stages });
  await tapAndWait('ChatBar/barBox');
}

test('an invitation is accepted by another, pays once, and the next one has to wait', async () => {
  await openChat(['veteran']);
  await tapAndWait('ChatWin/baileiBtn');
  expect(game.sees('newCard/静候对手')).toBe(true);
  const { initiateTime } = SparModule.ins;
  await tapAndWait('ChatWin/baileiBtn');
  expect(SparModule.ins.initiateTime).toBe(initiateTime);

  await game.untilSeen('finishCard/rewardBox');
  await tapAndWait('finishCard/rewardBox');
  await game.closeRewards();
  expect([game.sees('finishCard/rewardBox'), left()]).toEqual([false, 4]);
  await game.skip(DAY_MS);
  expect(left()).toBe(5);
});

test('an invitation that a real player accepts pays, too', async () => {
  await openChat(['veteran']);
  await tapAndWait('ChatWin/baileiBtn');
  const other = game.player.world.createPlayer('other.1_3', '陆青衣', 1001, ['veteran']);
  spar.answers?.[Idx.SPAR]?.(other.stateOf(spar), { sparId: 1 }, other);
  await game.untilSeen('finishCard/rewardBox');
});

test("another's invitation is fought at once, and its card turns into the result", async () => {
  await openChat(['veteran', 'sparring']);
  await tapAndWait('newCard/attackBtn');
  await finishBattle('BattleSpineResultWin');
  expect([game.sees('newCard'), left()]).toEqual([false, 4]);
});

test('a spar that is looked at over midnight counts for the day before', async () => {
  await openChat(['veteran', 'sparring']);
  await tapAndWait('newCard/attackBtn');
  await game.untilSeen('BattleSpineResultWin');
  await game.skip(14 * HOUR_MS);
  await finishBattle('BattleSpineResultWin');
  expect(left()).toBe(5);
});

test('who is on a card can be looked at during a battle, too', async () => {
  await game.login({ stages: ['veteran', 'sparring'] });
  BattleRoomMgr.ins.enter(duel('TOWER'));
  await game.untilSeen('bottomBtnBox');
  await tapAndWait('ChatEnterBtn', 'playerView/roleImg');
  expect(game.sees('PlayerInfoWin')).toBe(true);
});
