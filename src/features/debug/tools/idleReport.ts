import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { hostSources } from '#framework/core/hostSources';

/** How fast the idle battle yields: kills, gear and experience. */
export function idleReport(): [kills: string, gear: string, experience: string] {
  const { killCount, equipCount, startTime, expTotal } = HangBattleMgr.ins.debugCounters;
  const seconds = startTime ? (hostSources.now() - startTime) / 1000 : 0;
  const perKill = killCount ? seconds / killCount : 0;
  const perMinute = seconds ? expTotal / (seconds / 60) : 0;
  return [
    `挂机概率:${perKill.toFixed(1)}/只 | ${killCount}只`,
    `挂机掉落:${equipCount}件`,
    `经验效率->总经验:${expTotal},时长:${Math.floor(seconds)}秒,${perMinute.toFixed(2)}/分钟`,
  ];
}
