import { HOUR_MS, MINUTE_MS } from '#framework/core/durations';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CorpsApplyLimitConfigLO } from '#tables/guild/CorpsApplyLimitConfigLO';
import { CorpsGlobleSettingLO } from '#tables/guild/CorpsGlobleSettingLO';
import { CorpsLevelLimitLO } from '#tables/guild/CorpsLevelLimitLO';
import { CorpsJobType } from './CorpsJobType';
import type { CorpsMember, CorpsSummary } from './records';

const USUAL_MEMBER_CAP = 20;

export function memberCap(corpsLevel: number): number {
  return CorpsLevelLimitLO.get(corpsLevel)?.num ?? USUAL_MEMBER_CAP;
}

/** 0 is the chief; an unknown rank stands beside them. */
function jobOrder(job: string | null | undefined): number {
  return CorpsJobType.getTypeFromName(job ?? '')?.ordinal ?? 0;
}

/** The members by rank, then by power. */
export function sortedMembers(members: readonly CorpsMember[]): CorpsMember[] {
  return [...members].sort((a, b) => jobOrder(a.job) - jobOrder(b.job) || b.fight - a.fight);
}

/** The guild level at which each seat of a rank opens. */
export function seatLevels(row: { numberLimit?: readonly number[]; levels?: readonly number[] }): number[] {
  const { numberLimit = [], levels = [] } = row;
  return numberLimit.flatMap((count, index) => {
    const seats = Math.max(0, count - (numberLimit[index - 1] ?? 0));
    return Array.from({ length: seats }, () => levels[index] ?? 0);
  });
}

/** How a guild takes newcomers. */
export interface JoinCondition {
  /** -2 for anybody, -1 for a look at each, else the lowest level. */
  readonly id: number;
  readonly desc: string;
}

const ANYBODY: JoinCondition = { id: -2, desc: '不限' };
const BY_REVIEW: JoinCondition = { id: -1, desc: '需要验证' };

export function applyLimitLos(): readonly JoinCondition[] {
  return [ANYBODY, BY_REVIEW, ...CorpsApplyLimitConfigLO.getAll()];
}

export function joinConditionOf({ applyLevelLimit, autoApprove }: CorpsTerms): JoinCondition {
  if (applyLevelLimit > 0) return { id: applyLevelLimit, desc: `${applyLevelLimit}级` };
  return autoApprove ? ANYBODY : BY_REVIEW;
}

export type CorpsTerms = Pick<CorpsSummary, 'applyLevelLimit' | 'autoApprove'>;

export function termsOf({ id }: JoinCondition): CorpsTerms {
  return { autoApprove: id === ANYBODY.id, applyLevelLimit: Math.max(0, id) };
}

/** A player who has left a guild must wait before joining or founding the next. Says for how long, or nothing. */
export function coolDownText(exitTime: number | undefined, isFounding = false): string | undefined {
  const minutes = Number(CorpsGlobleSettingLO.get('CORPS:EXIT_COOLTIME')?.content) || 0;
  const left = (exitTime ?? 0) + minutes * MINUTE_MS - TimerMgr.time;
  if (left <= 0) return undefined;
  const [hours, rest] = [Math.floor(left / HOUR_MS), Math.floor((left % HOUR_MS) / MINUTE_MS)];
  const time = hours > 0 ? `还有${hours}小时${rest}分钟` : `还有${Math.ceil(left / MINUTE_MS)}分钟`;
  if (isFounding) return `${time}后才能继续创建帮派`;
  return hours > 0 ? `${time}后可加入帮派` : `${time}可加入帮派`;
}
