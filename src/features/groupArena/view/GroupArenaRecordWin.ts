import { BattleResult } from '#battle/sim/data/BattleResult';
import { component } from '#engine/scene/ClassRegistry';
import type { FightRecordData } from '#features/fightRecords/FightRecordItem';
import { FightRecordsWin } from '#features/fightRecords/FightRecordsWin';
import { GroupArenaModule } from '../GroupArenaModule';
import { recordNotes } from '../recordNotes';
import type { LeagueRecord } from '../records';

/** The player's challenges and defences, as the server lists them. */
@component('GroupArenaRecordWin')
export class GroupArenaRecordWin extends FightRecordsWin {
  private list: readonly LeagueRecord[] = [];

  override onOpen(records: readonly LeagueRecord[]): void {
    this.list = records;
    GroupArenaModule.ins.noteAttack(false);
  }

  protected records(): FightRecordData[] {
    return this.list.map((record) => {
      const [attackNote, defendNote] = recordNotes(record);
      return {
        sides: [
          { player: record.attack, note: attackNote },
          { player: record.defend, note: defendNote },
        ],
        isAttackerWin: record.result === BattleResult.ATTACK.name,
        reports: record.battleReportUrl ? [record.battleReportUrl] : [],
      };
    });
  }
}
