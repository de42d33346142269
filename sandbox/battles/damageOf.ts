import type { BattleUploadVo } from '#battle/sim/data/BattleRecords';

/** What the attackers of a battle have done to the others. */
export function damageOf({ attackerUploadVo }: BattleUploadVo): number {
  return (attackerUploadVo?.unitUploadVos ?? []).reduce((sum, { damage }) => sum + damage, 0);
}
