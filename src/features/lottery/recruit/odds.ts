import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { RewardSO } from '#model/reward/RewardSO';
import type { OddsRow } from './records';

export interface Chance {
  reward: RewardSO;
  /** A share of 1. */
  chance: number | undefined;
}

/** A row of any table of odds. */
export type Odds = Pick<OddsRow, 'rews'> & Partial<Pick<OddsRow, 'pros' | 'spFilter'>>;

export function allChances({ rews, pros }: Odds): Chance[] {
  return (rews?.list ?? []).map((reward, index) => ({ reward, chance: pros?.[index] }));
}

/** The chances but for what the player can't win yet: each code of a failing condition hides the first that has it. */
export function shownChances(odds: Odds): Chance[] {
  const chances = allChances(odds);
  const hiddenCodes = (odds.spFilter?.keys ?? []).flatMap((id) =>
    ConditionMgr.checkCondition(id) ? [] : (odds.spFilter?.get(id) ?? []),
  );
  const hidden = new Set(hiddenCodes.map((code) => chances.find(({ reward }) => reward.code === code)));
  return chances.filter((each) => !hidden.has(each));
}

/** All decimals of the percentage, without the noise of binary fractions. */
export const plainPercent = (share: number) => `${Number((share * 100).toPrecision(5))}%`;
