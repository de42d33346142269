import { idleBattle } from '#test/battle/idleBattle';
import { figure } from '#test/bench/figure';
import { heapKb } from '#test/bench/heapKb';

const HOUR = 3600_000;

figure('one step of the idle battle', { budget: 0.2 }, () => {
  const scene = idleBattle(() => {});
  return () => scene.timer._update();
});

figure('one more hour of the idle battle', { budget: 64, unit: 'kB kept' }, () => {
  const scene = idleBattle(() => {});
  let before = 0;
  return () => {
    for (let time = 0; time < HOUR; time += scene.timer.frameRate) scene.timer._update();
    const last = before;
    before = heapKb();
    return before - last;
  };
});
