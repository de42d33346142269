import { melee } from '#test/battle/duel';
import { figure } from '#test/bench/figure';
import { game } from '#test/driver/GameDriver';
import { BattleRoomMgr } from './BattleRoomMgr';

/** Blows come in bursts: a single frame says little. */
const FRAMES = 30;
const RESTART_AFTER_MS = 40_000;

figure('five against five on the screen, one frame', { budget: 4 }, async () => {
  await game.login();
  const info = melee();
  const rooms = BattleRoomMgr.ins;
  const foughtMs = () => rooms.getCurrentScene()?.data.getReports().at(-1)?.time;
  return async () => {
    if ((foughtMs() ?? RESTART_AFTER_MS) >= RESTART_AFTER_MS) {
      rooms.clearRoom(info.type);
      rooms.enter(info);
      await game.until(() => (foughtMs() ?? 0) > 5000, 'the melee');
    }
    const start = performance.now();
    await game.pass((FRAMES * 1000) / 60);
    return (performance.now() - start) / FRAMES;
  };
});
