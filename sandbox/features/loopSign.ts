import { greetedKey } from '#features/sign/greetedKey';
import type { LoopSignCommands, LoopSignInfo } from '#features/sign/loop/records';
import { LoopSignModuleIdx as Idx } from '#net/protocol/LoopSignModuleIdx';
import { LoopSignConfigLO } from '#tables/sign/LoopSignConfigLO';
import { feature, refuse } from '../game/feature';
import { markGreeted } from './clientData';

const DAYS = 7;

export default feature<LoopSignInfo, LoopSignCommands>({
  module: Idx.MODULE,
  state: () => ({ signTimes: 1, drawTimes: 0, period: 1 }),
  stages: {
    veteran(cycle, player) {
      Object.assign(cycle, { signTimes: 4, drawTimes: 2, period: 3 });
      markGreeted(player, greetedKey('LOOP_SIGN'));
    },
  },
  newDay(cycle) {
    if (cycle.drawTimes >= DAYS) Object.assign(cycle, { signTimes: 0, drawTimes: 0, period: cycle.period + 1 });
    cycle.signTimes++;
  },
  answers: {
    [Idx.DRAW_SIGN_REWARD](cycle, _args, player) {
      const week = LoopSignConfigLO.getAll()
        .filter(({ period }) => period <= cycle.period)
        .slice(-DAYS);
      const due = week.slice(cycle.drawTimes, cycle.signTimes);
      if (due.length === 0) refuse('奖励已经领取');
      cycle.drawTimes = cycle.signTimes;
      return due.flatMap(({ rewards }) => player.give(rewards));
    },
  },
});
