import { component } from '#engine/scene/ClassRegistry';
import type { FightRecordData } from '#features/fightRecords/FightRecordItem';
import { FightRecordsWin } from '#features/fightRecords/FightRecordsWin';
import { SeekWayValueConfigLO } from '#tables/seekWay/SeekWayValueConfigLO';
import type { SeekRecord } from '../records';
import { SeekWayModule } from '../SeekWayModule';
import { SeekWayMsg } from '../SeekWayMsg';

/** The player's challenges, and those that others have made to the player. */
@component('SeekwayRecordWin')
export class SeekwayRecordWin extends FightRecordsWin {
  protected override readonly hint = `保留最近七天，最多保留${SeekWayValueConfigLO.BATTLE_RECORD_LIMIT}条日志`;

  override regView(): void {
    this.regViewFun(SeekWayModule.ins, SeekWayMsg.RECORDS, this.redraw);
  }

  protected records(): FightRecordData[] {
    const { records } = SeekWayModule.ins;
    return records.map((record, index) => rowOf(record, `第${records.length - index}场`));
  }
}

function rowOf(record: SeekRecord, heading: string): FightRecordData {
  const { attackId, attackName, aIcon, aIconOutLine, defendId, defendName, dIcon, dIconOutLine } = record;
  const attacker = { id: attackId, name: attackName, icon: aIcon, iconOutLine: aIconOutLine };
  const defender = { id: defendId, name: defendName, icon: dIcon, iconOutLine: dIconOutLine };
  const isAttackerWin = record.attackWin;
  return {
    sides: [
      { player: attacker, note: noteOf(record.attackScore, record.attackChangeScore, isAttackerWin) },
      { player: defender, note: noteOf(record.defendScore, record.defendChangeScore, !isAttackerWin) },
    ],
    isAttackerWin,
    heading,
    reports: [record.reportId],
  };
}

/** The score after the fight, and how it has changed. */
const noteOf = (score = 0, change = 0, isWinner: boolean) =>
  `积分：${score + change}（${isWinner ? '+' : ''}${change}）`;
