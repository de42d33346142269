import type { RewardRecord } from '#model/reward/RewardRecord';
import type { DrawRow, LotteryResult } from './records';

/** What a draw brought: the reward that its row always pays, which may stand anywhere, and the rest for the cards. */
export function splitRewards(granted: LotteryResult['rewardResult'], { rewards }: Pick<DrawRow, 'rewards'>) {
  const always: RewardRecord | undefined = rewards?.item1st;
  const fixed = granted?.find(({ type, code }) => type === always?.type && code === always.code);
  return { fixed, drawn: granted?.filter((each) => each !== fixed) ?? [] };
}
