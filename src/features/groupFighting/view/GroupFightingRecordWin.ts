import { component } from '#engine/scene/ClassRegistry';
import type { FightRecordData } from '#features/fightRecords/FightRecordItem';
import { FightRecordsWin } from '#features/fightRecords/FightRecordsWin';
import { GroupFightingModule } from '../GroupFightingModule';
import { GroupFightingMsg } from '../GroupFightingMsg';
import { recordRow } from './recordRow';

/** The player's battles in group fighting. */
@component('GroupFightingRecordWin')
export class GroupFightingRecordWin extends FightRecordsWin {
  override regView(): void {
    const { RECORDS, MODULE_INFO } = GroupFightingMsg;
    this.regViewFun(GroupFightingModule.ins, [RECORDS, MODULE_INFO], this.refresh);
  }

  override onShow(): void {
    super.onShow();
    GroupFightingModule.ins.askRecords();
  }

  /** New data make the old records void: another player may have attacked meanwhile. */
  private refresh(): void {
    GroupFightingModule.ins.askRecords();
    this.redraw();
  }

  protected records(): FightRecordData[] {
    return [...GroupFightingModule.ins.battleResult].sort((a, b) => b.time - a.time).map((record) => recordRow(record));
  }
}
