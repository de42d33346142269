import { hostSources } from '#framework/core/hostSources';
import { lateModel } from '#model/lateModel';

/** What the idle battle of a debug build counts from its start. */
interface IdleCounters {
  readonly killCount: number;
  readonly equipCount: number;
  readonly startTime: number;
  readonly expTotal: number;
}

/** How fast the idle battle yields: kills, gear and experience. */
export function idleReport(): [kills: string, gear: string, experience: string] {
  const counters = lateModel<{ debugCounters: IdleCounters }>('HangBattleMgr')?.debugCounters;
  const { killCount = 0, equipCount = 0, startTime, expTotal = 0 } = counters ?? {};
  const seconds = startTime ? (hostSources.now() - startTime) / 1000 : 0;
  const perKill = killCount ? seconds / killCount : 0;
  const perMinute = seconds ? expTotal / (seconds / 60) : 0;
  return [
    `挂机概率:${perKill.toFixed(1)}/只 | ${killCount}只`,
    `挂机掉落:${equipCount}件`,
    `经验效率->总经验:${expTotal},时长:${Math.floor(seconds)}秒,${perMinute.toFixed(2)}/分钟`,
  ];
}
