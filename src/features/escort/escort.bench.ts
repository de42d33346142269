import { MINUTE_MS } from '#framework/core/durations';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { figure } from '#test/bench/figure';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { EscortModule } from './EscortModule';
import type { SilverCart } from './records';

const CARTS = 200;

/** Opens a map with as many carts as a busy server has. */
async function openBusyMap(): Promise<SilverCart> {
  await openAsVeteran(UiId.ESCORT);
  const [cart] = EscortModule.ins.escortList as [SilverCart];
  const endTime = TimerMgr.time + 6 * MINUTE_MS;
  for (let id = 1; id <= CARTS; id++) {
    EscortModule.ins.pushGetNewInfo({ ...cart, endTime, playerBaseVo: { ...cart.playerBaseVo, id } });
  }
  game.frames(60);
  return { ...cart, endTime };
}

figure('the map with 30 of 200 carts, one frame', { budget: 2 }, async () => {
  await openBusyMap();
  return () => game.frames(1);
});

figure('a cart that sets out, among 200, with its frame', { budget: 4 }, async () => {
  const cart = await openBusyMap();
  let id = CARTS;
  return () => {
    const playerBaseVo = { ...cart.playerBaseVo, id: 1 + (++id % CARTS) };
    EscortModule.ins.pushGetNewInfo({ ...cart, playerBaseVo });
    game.frames(1);
  };
});
