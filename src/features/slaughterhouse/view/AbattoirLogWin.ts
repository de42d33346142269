import { BattleResult } from '#battle/sim/data/BattleResult';
import { component } from '#engine/scene/ClassRegistry';
import type { FightRecordData, FightSide } from '#features/fightRecords/FightRecordItem';
import { FightRecordsWin } from '#features/fightRecords/FightRecordsWin';
import { UNRANKED } from '#features/ranking/ranked';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import { PlayerModule } from '#model/player/PlayerModule';
import { AbattoirValueConfigLO } from '#tables/slaughterhouse/AbattoirValueConfigLO';
import { AbattoirModule } from '../AbattoirModule';
import { AbattoirMsg } from '../AbattoirMsg';
import { AbattoirNetCmd } from '../AbattoirNetCmd';
import type { AbattoirRecord, AbattoirSide } from '../records';

/** The player's attacks and defences in the slaughterhouse. */
@component('AbattoirLogWin')
export class AbattoirLogWin extends FightRecordsWin {
  protected override readonly hint = `保留最近7天,最多保留${AbattoirValueConfigLO.MAX_RECORD_SIZE}条日志`;

  override regView(): void {
    this.regViewFun(AbattoirModule.ins, AbattoirMsg.VIEW_RECORDS, this.onRecords);
    // Another player may have attacked meanwhile.
    this.regViewFun(AbattoirModule.ins, AbattoirMsg.GET_OPPONENT_INFO, () => AbattoirNetCmd.ins.viewRecords());
  }

  override onShow(): void {
    super.onShow();
    AbattoirNetCmd.ins.viewRecords();
  }

  private onRecords(): void {
    const { records } = AbattoirModule.ins;
    if (records.some(({ defend }) => !defend)) App.tips.toast('没有防守方信息');
    if (records.some(({ attack }) => !attack)) App.tips.toast('没有攻击方信息');
    this.redraw();
  }

  protected records(): FightRecordData[] {
    return AbattoirModule.ins.records.map(rowOf).reverse();
  }
}

function rowOf({ attack, defend, attackRank, defendRank, result, battleReportUrl }: AbattoirRecord): FightRecordData {
  return {
    sides: [sideOf(attack, attackRank), sideOf(defend, defendRank)],
    isAttackerWin: result === BattleResult.ATTACK.name,
    heading: isSameId(attack?.id, PlayerModule.ins.vo.id) ? '进攻' : '防守',
    reports: [battleReportUrl],
  };
}

function sideOf(player: AbattoirSide | null | undefined, rank: number): FightSide {
  return { player, note: `排名:${rank > 0 ? rank : UNRANKED}`, fight: player?.score };
}
