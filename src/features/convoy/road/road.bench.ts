import { MINUTE_MS } from '#framework/core/durations';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { figure } from '#test/bench/figure';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { GuardModule } from '../GuardModule';
import type { GuardGoodsInfo } from '../records';

const CARTS = 200;

/** Opens a road with as many convoys as a busy season has. */
async function openBusyRoad(): Promise<GuardGoodsInfo> {
  await openAsVeteran(UiId.GUARD);
  await tapAndWait('GuardMainView/进入');
  const { info } = GuardModule.ins.carts.all[0] ?? {};
  if (!info) throw new Error('Nobody is on the road');
  const sample = { ...info, endTime: TimerMgr.time + 6 * MINUTE_MS };
  for (let id = 1; id <= CARTS; id++) GuardModule.ins.updatePushGuardGoodsInfoVo({ ...sample, id });
  game.frames(60);
  return sample;
}

figure('the road with 30 of 200 convoys, one frame', { budget: 2 }, async () => {
  await openBusyRoad();
  return () => game.frames(1);
});

figure('news of a convoy among 200, with its frame', { budget: 4 }, async () => {
  const sample = await openBusyRoad();
  let id = CARTS;
  return () => {
    GuardModule.ins.updatePushGuardGoodsInfoVo({ ...sample, id: 1 + (++id % CARTS), curHp: sample.maxHp - (id % 100) });
    game.frames(1);
  };
});
