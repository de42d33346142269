import { App } from '#framework/App';
import { CorpsMatchValueConfigLO as Values } from '#tables/guildWar/CorpsMatchValueConfigLO';
import type { CorpsMatchFortressVo } from './CorpsMatchFortressVo';
import { CorpsMatchModule } from './CorpsMatchModule';
import { CorpsMatchNetCmd } from './CorpsMatchNetCmd';
import type { CorpsMatchDefenderRecord } from './records';

// What the player orders on the map. Each order looks first at how things stand now.

const model = () => CorpsMatchModule.ins;

/** Attacks one of the enemy's defenders. */
export function reqChallenge({ fortressId, defPlayerId }: CorpsMatchDefenderRecord): void {
  if (!model().enemy.find(fortressId) || !model().checkQualification(true)) return;
  const lock = model().getUnlockDesc(fortressId);
  if (model().calendar.activityState !== 'attack') App.tips.toast('挑战已结束');
  else if (lock) App.tips.toast(lock);
  else if (model().restChallengeTimes <= 0) App.tips.toast('挑战次数达到上限');
  else CorpsMatchNetCmd.ins.challenge(fortressId, defPlayerId);
}

/** The player has agreed to take a place in one of the guild's fortresses, or to leave it. It may have happened already. */
export function garrison(fortressId: number, isLeaving: boolean): void {
  const fortress = model().own.find(fortressId);
  if (!fortress || !model().checkQualification(true)) return;
  if (model().calendar.activityState !== 'garrison') App.tips.toast('阶段已结束');
  else if (fortress.isOwnPost !== isLeaving) return;
  else if (isLeaving) CorpsMatchNetCmd.ins.outFortress();
  else if (canGarrison(fortress)) CorpsMatchNetCmd.ins.inFortress(fortressId);
}

/** Whether the player may take a place there, or leave it. A toast says why not. */
export function canGarrison({ fortressId, canDeployPlayerNum }: CorpsMatchFortressVo): boolean {
  const { selfFortressId } = model();
  if (selfFortressId === fortressId) return true;
  if (selfFortressId !== undefined) App.tips.toast('已入驻其他据点');
  else if (canDeployPlayerNum <= 0) App.tips.toast('入驻人员已满');
  else return true;
  return false;
}

/**
 * Calls the guild to one of the enemy's fortresses, or off it. The marks of those that have fallen are free again.
 * False: it has fallen itself.
 */
export function toggleMark(fortressId: number): boolean {
  const { own, enemy } = model();
  const isTab = !own.tabFortressList.includes(fortressId);
  const standing = own.tabFortressList.filter((id) => !enemy.find(id)?.isBroken);
  if (isTab && standing.length >= Values.MAX_TAB_SIZE) App.tips.toast('可标记的据点数已达上限');
  else if (model().calendar.activityState !== 'attack') App.tips.toast('该阶段已结束');
  else if (enemy.find(fortressId)?.isBroken) {
    App.tips.toast('据点已被攻破');
    return false;
  } else CorpsMatchNetCmd.ins.tabFortress({ isTab, fortressId });
  return true;
}
