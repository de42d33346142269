import { fillBetween } from '#model/claim/milestoneFill';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { FundNetCmd } from '../FundNetCmd';
import type { FundLevel, FundParser } from '../FundParser';
import { getConditionDesc } from '../getConditionDesc';
import { LevelState } from '../LevelState';
import type { LevelRowData } from './FundLevelRewardItem';

export interface LevelOptions {
  /** The plates count the levels instead of naming their conditions. */
  isNumbered?: boolean;
  /** The fund is not for sale: its rows have all free rewards and a button. */
  isFreeOnly?: boolean;
  /** Paid rewards keep their lock after the purchase, until their level is reached. */
  locksUntilReached?: boolean;
}

/** The levels of a fund for a `LevelTrack`. */
export function fundLevelRows(fund: FundParser, options: LevelOptions = {}): LevelRowData[] {
  const conditionType = fund.baseConfigLo?.conditionType ?? '';
  return fund.rewardLos.map((level, index) => {
    const next = fund.rewardLos[index + 1];
    const onDraw = () => FundNetCmd.ins.drawRewards(level.baseId);
    const paidState = fund.checkState(level, true);
    const isHeldBack = options.locksUntilReached && paidState === LevelState.UNREACHED;
    const paid = { rewards: level.chargeRewards?.list, state: isHeldBack ? LevelState.LOCKED : paidState, onDraw };
    return {
      text: options.isNumbered ? `${index + 1}` : getConditionDesc(conditionType, level.content),
      wayToNext: next && wayBetween(fund, level, next),
      free: { rewards: level.freeRewards?.list, state: fund.checkState(level), onDraw },
      charge: options.isFreeOnly ? undefined : paid,
    };
  });
}

function wayBetween(fund: FundParser, level: FundLevel, next: FundLevel): number {
  if (!fund.isReached(level)) return 0;
  if (fund.isReached(next)) return 1;
  const condition = ConditionMgr.getConditionParser(fund.baseConfigLo?.conditionType ?? '');
  const [current = 0, from = 0] = condition?.getConditionValue(level.content) ?? [];
  const [, to = 0] = condition?.getConditionValue(next.content) ?? [];
  // Some conditions know only yes and no.
  return to > from ? fillBetween(current - from, [to - from]) : 0;
}
