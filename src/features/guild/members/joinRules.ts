import { TimerMgr } from '#framework/time/TimerMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { CorpsModule } from '../CorpsModule';
import { coolDownText, memberCap } from '../guildRules';
import type { CorpsSummary } from '../records';

const PENDING_MS = 600_000;

/** Whether the guild may still answer the player's application. */
export function isPending({ id }: CorpsSummary): boolean {
  const appliedAt = CorpsModule.ins.hasappleiDs.get(`${id}`);
  return appliedAt !== undefined && TimerMgr.time - appliedAt < PENDING_MS;
}

export function isLevelMet({ applyLevelLimit = 0 }: CorpsSummary): boolean {
  return applyLevelLimit <= PlayerModule.ins.vo.level;
}

export function hasRoom({ memberCount, level }: CorpsSummary): boolean {
  return memberCount < memberCap(level);
}

/** Why the player can't apply to the guild now, in the words of the toast. */
export function reasonNotToApply(corps: CorpsSummary): string | undefined {
  if (!isLevelMet(corps)) return '申请条件不足';
  if (CorpsModule.ins.hasCrops) return '你已拥有帮派，不可申请加入';
  if (isPending(corps)) return '请勿重复申请';
  return coolDownText(CorpsModule.ins.me?.exitTime) ?? (hasRoom(corps) ? undefined : '所申请的帮派人数已满');
}
