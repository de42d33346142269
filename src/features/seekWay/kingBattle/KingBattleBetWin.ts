import { component } from '#engine/scene/ClassRegistry';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { AmountPicker } from '#model/cell/AmountPicker';
import { KingBattleGlobalSettingLO } from '#tables/seekWay/KingBattleGlobalSettingLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, row, title, view } from '#ui/layout/pieces';
import { KingBattleModule } from './KingBattleModule';
import { KingBattleMsg } from './KingBattleMsg';
import { KingBattleNetCmd } from './KingBattleNetCmd';
import type { KingBattlePhase } from './KingBattlePhase';
import type { KingMatch } from './records';

const KingBattleBetWinH = bind(
  CBaseWin,
  {
    titleTF: title('竞猜投注'),
    nameTF: label('', { size: TypeSize.large }),
    coinBox: row({ gap: 8, live: true }, { coinImg: image('', { w: 56, h: 56 }), numTF: label() }),
    picker: view(() => AmountPicker, {}, { round: Math.ceil }),
    oddsTF: label('', { w: 480, color: Look.jade }),
    goBtn: button('投注', { main: true, w: 280 }),
  },
  { gap: 24 },
);

/** How many guess coins go on a player. It stays open when the bet is refused, and closes with the round's bets. */
@component('KingBattleBetWin')
export class KingBattleBetWin extends KingBattleBetWinH {
  /** What all have bet on that side: the odds sink with every coin. */
  private betBefore = 0;
  private phase: KingBattlePhase | undefined;

  override regView(): void {
    this.regViewFun(KingBattleModule.ins, [KingBattleMsg.PHASE, KingBattleMsg.STEP], this.closeIfOver);
  }

  override onRefresh(match: KingMatch, target: Id): void {
    const { betCoinCount: coins, currentPhase } = KingBattleModule.ins;
    this.phase = currentPhase;
    const backed = [match.attackerShowVo, match.defenderShowVo].find((player) => `${player?.id}` === `${target}`);
    this.nameTF.text = `支持 ${backed?.name ?? ''}`;
    this.coinImg.skin = KingBattleGlobalSettingLO.BET_ICON;
    const isAttacker = isSameId(match.attackerId, target);
    this.betBefore = (isAttacker ? match.aBetAmount : match.dBetAmount) ?? 0;
    this.picker.onChange = (amount) => this.showAmount(amount);
    this.picker.setRange(Math.min(1, coins), coins, coins);
    this.showAmount(coins);
    this.setTap(() => {
      KingBattleNetCmd.ins.bet(match, target, this.picker.amount, this.closer());
    }, this.goBtn);
  }

  /** A phase is also told of after each reconnection. */
  private closeIfOver(): void {
    const { currentPhase, timetable } = KingBattleModule.ins;
    if (currentPhase !== this.phase || !timetable.betting.isOpen) this.closeSelf();
  }

  private showAmount(amount: number): void {
    this.numTF.text = `数量：${amount}`;
    const odds = Math.floor(KingBattleModule.ins.getBetRate(this.betBefore + amount));
    this.oddsTF.text = `猜中得${odds}倍收益，随热度变化`;
  }
}
