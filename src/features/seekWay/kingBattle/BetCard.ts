import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import { StringUtil } from '#framework/StringUtil';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, image, label, row, view } from '#ui/layout/pieces';
import { KingBattleBetWin } from './KingBattleBetWin';
import { KingBattleModule } from './KingBattleModule';
import { KingBattleNetCmd } from './KingBattleNetCmd';
import type { KingBattlePhase } from './KingBattlePhase';
import { descOf } from './KingBattleTimetable';
import type { KingMatch } from './records';

export interface BetEntry {
  phase: KingBattlePhase;
  /** None while nobody knows yet who meets. */
  match: KingMatch | undefined;
}

const SMALL = { size: TypeSize.small, color: Look.fadedInk } as const;

const BetSideH = bind(
  CBaseView,
  {
    personBox: row(
      { w: 248, gap: 12, justify: 'start' },
      {
        head: view(() => PlayerHead, { scale: 0.8 }),
        textBox: column(
          { w: 144, gap: 0, align: 'start' },
          {
            nameTF: label('', { w: 144, align: 'left' }),
            fightTF: label('', { w: 144, align: 'left', ...SMALL }),
            hotTF: label('', { w: 144, align: 'left', ...SMALL }),
          },
        ),
      },
    ),
    betBox: row(
      { w: 248, h: 72, gap: 8 },
      {
        oddsBox: column(
          { w: 104, gap: 0 },
          { oddsTF: label('', { w: 104, color: Look.cinnabar }), stakeTF: label('', { w: 104, ...SMALL }) },
        ),
        betBtn: button('投注', { w: 136, h: 64, size: TypeSize.normal }),
      },
    ),
    resultImg: image('', { wleft: 58, wtop: -8, w: 44, h: 44 }),
  },
  { w: 248, h: 184, gap: 4 },
);

/** One side of a match, with what a bet on it would pay. */
@component('BetSide')
class BetSide extends BetSideH {
  show(match: KingMatch, isAttacker: boolean): void {
    const player = isAttacker ? match.attackerShowVo : match.defenderShowVo;
    this.visible = !!player;
    if (!player) return;
    const model = KingBattleModule.ins;
    const { betting } = model.timetable;
    const coins = (isAttacker ? match.aBetAmount : match.dBetAmount) ?? 0;
    const bet = model.book.betOn(match);
    const isBacked = !!bet && isSameId(bet.target, player.id);
    const isBye = isByeOf(match);
    this.head.setAvatar(player);
    this.nameTF.text = player.name;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(player.score ?? 0)}`;
    this.hotTF.text = `人气 ${Math.floor(model.getHot(coins))}`;
    this.oddsTF.text = isBye ? '' : `${Math.floor(model.getBetRate(coins))}倍`;
    this.stakeTF.text = isBacked ? `已投${StringUtil.num2Wan(bet.betAmount)}` : '';
    const seal = !!match.attackerWin === isAttacker ? 'seal_胜' : 'badge_负';
    this.resultImg.skin = match.end ? seal : '';
    const isClosed = !betting.isOpen || match.end;
    // Once the player has bet on a side, the other one has no button. When bets are closed, both say so.
    this.betBtn.visible = isClosed || (!isBye && (!bet || isBacked));
    this.betBtn.text = betWord(match, isBacked);
    this.betBtn.gray = isClosed;
    this.setTap(() => openBet(match, isAttacker), this.betBtn);
  }
}

/** One of the two goes on without a battle. */
function isByeOf({ attackerShowVo, defenderShowVo }: KingMatch): boolean {
  return !attackerShowVo || !defenderShowVo;
}

function betWord({ end }: KingMatch, isBacked: boolean): string {
  const { isOpen, word } = KingBattleModule.ins.timetable.betting;
  if (end) return '已结束';
  if (isBacked) return '已投注';
  return isOpen ? '投注' : word;
}

function openBet(match: KingMatch, isAttacker: boolean): void {
  if (KingBattleNetCmd.ins.isBetting) return;
  const { timetable, betCoinCount } = KingBattleModule.ins;
  const target = isAttacker ? match.attackerId : match.defenderId;
  if (match.end) App.tips.toast('战斗已结束，无法下注！');
  else if (!timetable.betting.isOpen) App.tips.toast(timetable.betting.reason);
  else if (betCoinCount <= 0) App.tips.toast('当前竞猜币不足');
  else if (target) KingBattleBetWin.openUI(match, target);
}

const BetCardH = bind(
  CBaseView,
  {
    phaseTF: label('', { color: Look.cinnabar }),
    sideBox: row({ w: 528, h: 184, gap: 16 }, { attackerSide: view(() => BetSide), defenderSide: view(() => BetSide) }),
    emptyTF: label('', { x: 0, y: -16, size: TypeSize.large, color: Look.fadedInk }),
  },
  { frame: 'card', w: 560, h: 248, gap: 4, pad: 12 },
);

/** A match of the king battle with a button to bet on each side. */
@component('BetCard')
export class BetCard extends BetCardH {
  setData({ phase, match }: BetEntry): void {
    this.phaseTF.text = descOf(phase);
    this.sideBox.visible = !!match;
    if (!match) {
      this.emptyTF.text = '虚位以待';
      this.emptyTF.x = 0;
      return;
    }
    // Stands in the place of the missing player.
    this.emptyTF.text = isByeOf(match) ? '本场轮空' : '';
    this.emptyTF.x = match.attackerShowVo ? 132 : -132;
    this.attackerSide.show(match, true);
    this.defenderSide.show(match, false);
  }
}
