import { PowerSavingMgr } from '#features/powerSaving/PowerSavingMgr';
import { leftAfterFighting } from '../../battle/leftAfterFighting';
import { figureOnce, shared } from '../figure';
import { heapKb } from '../heapKb';
import { countAll, growth } from './census';
import { enterAsHoarder } from './enterAsHoarder';

/** By then the pools are filled, and every effect has been seen. */
const WARM_UP_MINUTES = 10;

const hour = shared(async () => {
  await enterAsHoarder({ idleBattle: true });
  // Or the screen would fall asleep, and nothing be shown.
  PowerSavingMgr.setLock(true);
  const take = async (minutes: number) => {
    const inRoom = await leftAfterFighting(minutes);
    return { counts: countAll().set('node or timer of the room', inRoom), kb: heapKb() };
  };
  const [before, after] = [await take(WARM_UP_MINUTES), await take(60)];
  return { more: [...growth(before.counts, after.counts)], kb: after.kb - before.kb };
});

figureOnce('an hour of idle battle: nodes, listeners and timers', { budget: 0, unit: 'more' }, async () => {
  const { more } = await hour();
  return { value: more.reduce((sum, [, count]) => sum + count, 0), notes: more.map((each) => each.join(': ')) };
});

figureOnce('an hour of idle battle: memory', { budget: 5, unit: 'MB more' }, async () => ({
  value: (await hour()).kb / 1024,
}));
