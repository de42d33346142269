import type { FightRecordData } from '#features/fightRecords/FightRecordItem';
import { isSameId } from '#framework/isSameId';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import type { FightingRecord } from '../records';

/** A battle as a row of the windows that list them. The heading names a bout of a series; others say how long ago. */
export function recordRow(record: FightingRecord, heading?: string) {
  const { attack, defend, attackWin, battleReportUrl, time } = record;
  const isAttack = isSameId(attack?.id, PlayerModule.ins.vo.id);
  const place = placeOf(record);
  const note = heading && place ? `排名${place}` : changeText(record);
  const row: FightRecordData = {
    sides: [
      { player: attack, note: isAttack ? note : '' },
      { player: defend, note: isAttack ? '' : note },
    ],
    isAttackerWin: !!attackWin,
    ...(heading ? { heading } : { time }),
    reports: [battleReportUrl],
  };
  return { ...row, isOwnWin: row.isAttackerWin === isAttack };
}

type Change = Pick<FightingRecord, 'changeRank' | 'scoreChange'>;

/** What a battle has brought the player: a place, or points towards the next stage. */
export function changeText(change: Change): string {
  const place = placeOf(change);
  return place ? `排名变化：${place}` : scoreText(change);
}

/** Nothing when the battle hasn't moved the player. */
export function placeOf({ changeRank }: Change): number | undefined {
  return changeRank && changeRank > 0 ? changeRank : undefined;
}

export function scoreText({ scoreChange }: Change): string {
  return `积分${StringUtil.signed(scoreChange ?? 0)}`;
}
