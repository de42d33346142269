import { component } from '#engine/scene/ClassRegistry';
import type { FightRecordData } from '#features/fightRecords/FightRecordItem';
import { FightRecordsWin } from '#features/fightRecords/FightRecordsWin';
import { FightingPlatformGlobalSettingLO as Setting } from '#tables/fightingPlatform/FightingPlatformGlobalSettingLO';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { FightingPlatformMsg } from '../FightingPlatformMsg';
import { FightingPlatformNetCmd } from '../FightingPlatformNetCmd';
import { FightingPlatformPhase } from '../FightingPlatformPhase';
import { descOf } from '../PlatformTimetable';
import { addressesOf, sideOf } from '../race/OwnRaceRecordWin';
import type { GuessRecord } from '../records';

/** The player's guesses of this season, with the match that decided each and what it has paid. */
@component('GuessRecordWin')
export class GuessRecordWin extends FightRecordsWin {
  protected override readonly emptyText = '暂无竞猜记录，选手比完后在此查看';
  protected override readonly hint = '左侧为少侠支持的选手';

  override regView(): void {
    this.regViewFun(FightingPlatformModule.ins, FightingPlatformMsg.RECORDS, this.redraw);
    // The match that decides the guess may have ended.
    this.regViewFun(FightingPlatformModule.ins, FightingPlatformMsg.STEP, ask);
  }

  override onShow(): void {
    this.titleTF.text = '竞猜记录';
    ask();
    super.onShow();
  }

  protected records(): FightRecordData[] {
    return FightingPlatformModule.ins.guessRecords.flatMap(rowOf);
  }
}

function ask(): void {
  FightingPlatformNetCmd.ins.getBetRecord();
}

function rowOf(record: GuessRecord): FightRecordData[] {
  const { phase, playerBaseVo, opponent, win, battleWin, roundResult } = record;
  if (!playerBaseVo) return [];
  return [
    {
      sides: [sideOf(playerBaseVo), sideOf(opponent)],
      isAttackerWin: battleWin,
      heading: descOf(FightingPlatformPhase.getTypeFromName(phase)),
      outcome: { text: `${win ? '竞猜成功' : '竞猜失败'}\n竞猜币+${payoutOf(record)}`, isGood: win },
      reports: addressesOf(roundResult),
    },
  ];
}

export function payoutOf({ win, betAmount }: Pick<GuessRecord, 'win' | 'betAmount'>): number {
  return Math.floor(betAmount * (win ? Setting.CURRENT_BET_PARAM_WIN : Setting.CURRENT_BET_PARAM_FAIL)) || 0;
}
