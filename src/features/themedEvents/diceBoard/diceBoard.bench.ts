import { figureOnce } from '#test/bench/figure';
import { median } from '#test/bench/median';
import { threadMs } from '#test/bench/threadMs';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { openBoard, RichManModule } from './RichManModule';

const FRAMES = 2000;
const TEN_SIXES = { randoms: Array<number>(10).fill(6), contents: [], useFreeNum: 0, useChargeNum: 0 };

figureOnce('ten dice walked in haste, one frame', { budget: 2 }, async () => {
  await openAsVeteran('RICH_MAN_BOX');
  RichManModule.ins.isSkip = true;
  const times: number[] = [];
  while (times.length < FRAMES) {
    const board = openBoard();
    if (!board?.throwing.isPlaying) board?.throwDiceHandler(TEN_SIXES, 10);
    const before = threadMs();
    game.frames(1);
    times.push(threadMs() - before);
    // The figure's next step waits for the end of the last one.
    await null;
  }
  return { value: median(times.slice(FRAMES / 2)) };
});
