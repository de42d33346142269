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

/** The last round has one beside the final. */
export const THIRD_PLACE_MATCH = '季军赛';

/** The player's matches of this season. */
@component('OwnRaceRecordWin')
export class OwnRaceRecordWin extends FightRecordsWin {
  override regView(): void {
    this.regViewFun(FightingPlatformModule.ins, FightingPlatformMsg.RECORDS, this.redraw);
    // A match may have ended.
    this.regViewFun(FightingPlatformModule.ins, FightingPlatformMsg.STEP, ask);
  }

  override onShow(): void {
    ask();
    super.onShow();
  }

  protected records(): FightRecordData[] {
    const { ownRecords } = FightingPlatformModule.ins;
    const isForThird = ownRecords.some(({ phase, win }) => phase === FightingPlatformPhase.BATTLE_2.name && !win);
    return ownRecords.map((record) => rowOf(record, isForThird));
  }
}

function ask(): void {
  FightingPlatformNetCmd.ins.getPlayerFightRecord();
}

/** `isForThird`: the player was beaten in the semi-final. */
function rowOf(record: OwnMatchRecord, isForThird: boolean): FightRecordData {
  const { phase: name, attackerVo, defenderVo, win, roundResult } = record;
  const phase = FightingPlatformPhase.getTypeFromName(name);
  const from = phase ? FightingPlatformModule.ins.timetable.dateOf(phase) : 0;
  const isAttacker = isSameId(attackerVo?.id, PlayerModule.ins.vo.id);
  const title = isForThird && phase === FightingPlatformPhase.BATTLE_1 ? THIRD_PLACE_MATCH : descOf(phase);
  return {
    sides: [sideOf(attackerVo), sideOf(defenderVo)],
    isAttackerWin: !!win === isAttacker,
    heading: phase ? `${title}\n${DateUtil.getFormatTime2(from)}\n${DateUtil.getFormatTime3(from)}` : '',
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
