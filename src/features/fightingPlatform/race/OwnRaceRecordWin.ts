import { component } from '#engine/scene/ClassRegistry';
import type { FightRecordData, FightSide } from '#features/fightRecords/FightRecordItem';
import { FightRecordsWin } from '#features/fightRecords/FightRecordsWin';
import { isSameId } from '#framework/isSameId';
import { DateUtil } from '#framework/time/DateUtil';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import { serverName } from '#model/player/serverName';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { FightingPlatformMsg } from '../FightingPlatformMsg';
import { FightingPlatformNetCmd } from '../FightingPlatformNetCmd';
import { FightingPlatformPhase } from '../FightingPlatformPhase';
import { descOf } from '../PlatformTimetable';
import type { Bout, OwnMatchRecord } from '../records';

/** The player's matches of this season. */
@component('OwnRaceRecordWin')
export class OwnRaceRecordWin extends FightRecordsWin {
  override regView(): void {
    this.regViewFun(FightingPlatformModule.ins, FightingPlatformMsg.RECORDS, this.redraw);
  }

  override onShow(): void {
    FightingPlatformNetCmd.ins.getPlayerFightRecord();
    super.onShow();
  }

  protected records(): FightRecordData[] {
    return FightingPlatformModule.ins.ownRecords.map(rowOf);
  }
}

function rowOf({ phase: name, attackerVo, defenderVo, win, roundResult }: OwnMatchRecord): FightRecordData {
  const phase = FightingPlatformPhase.getTypeFromName(name);
  const from = phase ? FightingPlatformModule.ins.timetable.dateOf(phase) : 0;
  const isAttacker = isSameId(attackerVo?.id, PlayerModule.ins.vo.id);
  return {
    sides: [sideOf(attackerVo), sideOf(defenderVo)],
    isAttackerWin: !!win === isAttacker,
    heading: phase ? `${descOf(phase)}\n${DateUtil.getFormatTime2(from)}\n${DateUtil.getFormatTime3(from)}` : '',
    reports: addressesOf(roundResult),
  };
}

/** A missing player is a bye. */
export function sideOf(player: PlayerBaseVo | null | undefined): FightSide {
  return { player, nobody: '轮空', note: player ? serverName(player.id) : '' };
}

export function addressesOf(bouts: readonly Bout[] | null | undefined): string[] {
  return (bouts ?? []).flatMap(({ battleReportUrl }) => battleReportUrl ?? []);
}
