import { BattleResult } from '#battle/sim/data/BattleResult';
import { component } from '#engine/scene/ClassRegistry';
import type { FightRecordData } from '#features/fightRecords/FightRecordItem';
import { FightRecordsWin } from '#features/fightRecords/FightRecordsWin';
import { StringUtil } from '#framework/StringUtil';
import type { KingMatch } from './records';

/** The single fights of a match. */
@component('SeekwayChallengeDetailWin')
export class SeekwayChallengeDetailWin extends FightRecordsWin {
  private match: KingMatch | undefined;

  override onShow(match?: KingMatch): void {
    this.match = match;
    super.onShow();
  }

  protected records(): FightRecordData[] {
    const { attackerShowVo, defenderShowVo, roundResults } = this.match ?? {};
    return (roundResults ?? []).map(({ battleResult, battleReportUrl }, index) => ({
      sides: [sideOf(attackerShowVo), sideOf(defenderShowVo)],
      isAttackerWin: battleResult === BattleResult.ATTACK.name,
      heading: `第${index + 1}场`,
      reports: [battleReportUrl],
    }));
  }
}

const sideOf = (player: KingMatch['attackerShowVo']) => ({
  player,
  note: player ? `战力 ${StringUtil.num2Wan(player.score ?? 0)}` : '',
});
