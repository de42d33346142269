import type { FighterUploadVo } from '#battle/sim/data/BattleRecords';

/** What one side of a battle has done to the other. */
export function damageOf(side: FighterUploadVo | null | undefined): number {
  return (side?.unitUploadVos ?? []).reduce((sum, { damage }) => sum + damage, 0);
}
