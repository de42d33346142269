import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { game } from '#test/driver/GameDriver';
import { timersInUse } from '#test/timersInUse';
import { nodesIn } from '../nodesIn';

const FRAMES_BETWEEN_ANSWERS = 4;
/** Enough for the last monster to fade and the last drop to arrive. */
const CLEARING_MS = 10_000;

async function pass(ms: number): Promise<void> {
  for (let frame = 0; frame < (ms * 60) / 1000; frame += FRAMES_BETWEEN_ANSWERS) {
    game.frames(FRAMES_BETWEEN_ANSWERS);
    await new Promise((resolve) => setImmediate(resolve));
  }
}

/** Lets the idle battle run, clears its field, and counts its nodes and everybody's timers. */
export async function leftAfterFighting(minutes: number): Promise<number> {
  const { serverBattle: simulation, clientBattle: room } = HangBattleMgr.ins;
  if (!simulation || !room?.node) throw new Error('There is no idle battle: log in with it');
  if (simulation.isPause) {
    simulation.resume();
    simulation.createMonster();
  }
  await pass(minutes * 60_000);
  simulation.nextChapter();
  simulation.pause();
  await pass(CLEARING_MS);
  return nodesIn(room.node.node) + room.timer.size + timersInUse();
}
