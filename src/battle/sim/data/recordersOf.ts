import type { BattleRecordVo, BattleUploadVo } from './BattleRecords';

/** What each side has done, for the statistics: in a battle of many against many, its first fighter. */
export function recordersOf(
  upload: BattleUploadVo | null | undefined,
): Pick<BattleRecordVo, 'attackRecorder' | 'defendRecorder'> {
  return {
    attackRecorder: upload?.attackerUploadVo ?? upload?.attackerUploadVos?.[0] ?? null,
    defendRecorder: upload?.defenderUploadVo ?? upload?.defenderUploadVos?.[0] ?? null,
  };
}
