import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { idleBattle } from '#test/battle/idleBattle';
import { figure } from '#test/bench/figure';

const HOUR = 3600_000;

figure('one step of the idle battle', { budget: 0.2 }, () => {
  const scene = idleBattle(() => {});
  return () => scene.timer._update();
});

figure('one more hour of the idle battle', { budget: 64, unit: 'kB kept' }, () => {
  setFlagsFromString('--expose_gc');
  const collect = runInNewContext('gc') as () => void;
  const heap = (): number => {
    collect();
    return process.memoryUsage().heapUsed / 1024;
  };
  const scene = idleBattle(() => {});
  let before = 0;
  return () => {
    for (let time = 0; time < HOUR; time += scene.timer.frameRate) scene.timer._update();
    const last = before;
    before = heap();
    return before - last;
  };
});
