import { expect, test } from 'vitest';
import { useSampleTables } from '#test/useTables';
import { DharmaModule } from './DharmaModule';
import { lastWaveId } from './waves';

test('after the last wave nothing is next, and the screen still has something to show', async () => {
  await useSampleTables();
  const trial = DharmaModule.ins;
  const last = lastWaveId();
  const shown = (wave: number, historyWave: number) => {
    trial.onInit({ wave, historyWave });
    return [
      trial.getNextWaveLo()?.id,
      trial.getNextWaveLoShow()?.id,
      trial.shownFirst?.id,
      trial.getNextFirstCondition()?.id,
    ];
  };
  expect(shown(0, 0)).toEqual([1, 1, 1, 1]);
  expect(shown(7, 9)).toEqual([8, 8, 10, 10]);
  expect(shown(last, last)).toEqual([undefined, last - 1, last, undefined]);
  // A verdict on a wave that isn't there changes nothing.
  trial.attackEnd(trial.getNextWaveLo(), true);
  expect([trial.wave, trial.historyWave]).toEqual([last, last]);
});

test('one claim takes all rewards that wait; those stand first, and the claimed ones last', async () => {
  await useSampleTables();
  const trial = DharmaModule.ins;
  trial.onInit({ wave: 3, historyWave: 5, drawWaveRewards: [1, 4] });
  expect(trial.firsts.dueIds).toEqual([2, 3, 5]);
  const order = trial.wavesByClaim.map(([{ id }]) => id);
  expect([order.slice(0, 4), order.slice(-2)]).toEqual([
    [2, 3, 5, 6],
    [1, 4],
  ]);
});
