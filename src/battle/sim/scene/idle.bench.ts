import { HOUR_MS } from '#framework/core/durations';
import { idleBattle } from '#test/battle/idleBattle';
import { figure } from '#test/bench/figure';
import { heapKb } from '#test/bench/heapKb';

figure('one step of the idle battle', { budget: 0.2 }, () => {
  const scene = idleBattle(() => {});
  return () => scene.timer._update();
});

figure('one more hour of the idle battle', { budget: 64, unit: 'kB kept' }, () => {
  const scene = idleBattle(() => {});
  let before = 0;
  return () => {
    for (let time = 0; time < HOUR_MS; time += scene.timer.frameRate) scene.timer._update();
    const last = before;
    before = heapKb();
    return before - last;
  };
});
