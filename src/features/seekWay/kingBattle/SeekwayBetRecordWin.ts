import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { KingBattleGlobalSettingLO } from '#tables/seekWay/KingBattleGlobalSettingLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, column, countdown, image, label, list, redDot, row, title, view } from '#ui/layout/pieces';
import { openRankings } from '../rankings/openRankings';
import { groupsOf, tabOf } from './BetBook';
import { BetCard, type BetEntry } from './BetCard';
import { KingBattleModule } from './KingBattleModule';
import { KingBattleMsg } from './KingBattleMsg';
import { KingBattleNetCmd } from './KingBattleNetCmd';
import { KingBattlePhase, type PhaseTab } from './KingBattlePhase';
import { RoundSelector } from './RoundSelector';

const BETS_RANKING = 3;
const LINE = { align: 'left', size: TypeSize.small } as const;

const SeekwayBetRecordWinH = bind(CBaseWin, {
  titleTF: title('巅峰竞猜'),
  coinBox: backed(
    row(
      { w: 560, h: 104, gap: 16, pad: [0, 16, 0, 16] },
      {
        coinImg: image('', { w: 64, h: 64 }),
        coinTextBox: column(
          { w: 264, h: 104, gap: 0, align: 'start', justify: 'center', live: true },
          {
            coinTF: label('', { w: 256, align: 'left', size: TypeSize.large }),
            drawTF: countdown('$1后可领取', { w: 256, ...LINE, color: Look.fadedInk }),
            offerTF: label('', { w: 256, ...LINE, color: Look.jade }),
          },
        ),
        drawBtn: button('领取', { w: 168, h: 72 }, { drawRed: redDot() }),
      },
    ),
    LookPicture.card,
  ),
  stepTF: countdown('$1', { color: Look.cinnabar }),
  hintTF: label('猜中者按倍数得奖励，倍数随热度变化', { size: TypeSize.small, color: Look.fadedInk }),
  selector: view(() => RoundSelector, { scale: 0.86 }),
  matchList: list(() => BetCard, { h: 560, empty: '本组对阵尚未公布' }),
  buttonBox: row({ gap: 24 }, { hotBtn: button('竞猜榜'), shopBtn: button('商店') }),
});

/** The matches of a group, with bets on them, and the coins to bet with. */
@component('SeekwayBetRecordWin')
export class SeekwayBetRecordWin extends SeekwayBetRecordWinH {
  /** The list is led to the present round once: afterwards the player scrolls. */
  private ledTo: KingBattlePhase | undefined;

  override onInit(): void {
    this.selector.onChoose = () => this.ask();
    this.selector.isLit = isLit;
    this.drawTF.format = this.stepTF.format = (left) => DateUtil.chineseCountDown2(left, false);
  }

  override regView(): void {
    const { PHASE, RESULTS, STEP, BETS, COINS } = KingBattleMsg;
    this.regViewFun(KingBattleModule.ins, [PHASE, RESULTS, STEP], this.refresh);
    this.regViewFun(KingBattleModule.ins, [BETS, COINS], this.redraw);
  }

  override onShow(): void {
    this.addClick(this.drawBtn, drawCoins);
    this.addClick(this.hotBtn, () => openRankings(BETS_RANKING));
    this.addClick(this.shopBtn, () => MainUIMgr.ins.openFun(UiId.MALL_ENTER, UiId.MALL_Seekway));
  }

  override onRefresh(group = 1, phase = KingBattleModule.ins.currentPhase): void {
    this.selector.beginAt(phase, group);
    this.ask();
  }

  private refresh(): void {
    this.redraw();
    this.askAgain();
  }

  private ask(): void {
    this.ledTo = undefined;
    this.redraw();
    this.askAgain();
  }

  private askAgain(): void {
    const { tab, group } = this.selector;
    KingBattleNetCmd.ins.getBetRecord();
    KingBattleNetCmd.ins.getKingBattleRecord(tab[0], group, () => this.redraw());
  }

  private redraw(): void {
    const { timetable, currentPhase } = KingBattleModule.ins;
    const { caption, endTime } = timetable.betCountdown;
    this.selector.redraw();
    this.showCoins();
    this.stepTF.setTemplate(`${caption}：$1`);
    this.stepTF.set(endTime, () => this.redraw());
    const entries = this.entries;
    const isKnown = entries.some(({ match }) => match);
    // A new round is on its way: until it comes the old ones stay where the player has scrolled them.
    if (!isKnown && this.ledTo) return;
    this.matchList.array = entries;
    if (!isKnown || this.ledTo === currentPhase) return;
    this.ledTo = currentPhase;
    this.matchList.scrollTo(
      Math.max(
        0,
        entries.findIndex(({ phase }) => phase === currentPhase),
      ),
    );
  }

  /** The open matches of several groups come first; the last eight players are shown round by round. */
  private get entries(): BetEntry[] {
    const { tab, group } = this.selector;
    const { book } = KingBattleModule.ins;
    const rounds = [...tab].reverse().map((phase) => ({ phase, matches: book.matchesOf(phase, group) }));
    const entries = rounds.flatMap(({ phase, matches }) => matches.map((match): BetEntry => ({ phase, match })));
    if (groupsOf(tab[0]) > 1) {
      // The server may list a match in two rounds.
      const ids = entries.map(({ match }) => `${match?.battleId}`);
      const single = entries.filter((_, index) => ids.indexOf(ids[index] ?? '') === index);
      return single.sort((a, b) => keyOf(b) - keyOf(a));
    }
    return rounds.flatMap(({ phase, matches }): BetEntry[] =>
      matches.length > 0 ? matches.map((match) => ({ phase, match })) : [{ phase, match: undefined }],
    );
  }

  private showCoins(): void {
    const { info, betCoinCount, canDrawCoins, hasCoins } = KingBattleModule.ins;
    this.coinImg.skin = KingBattleGlobalSettingLO.BET_ICON;
    // What is left after the last fight buys nothing.
    this.coinTF.text = `竞猜币 ${StringUtil.num2Wan(hasCoins ? betCoinCount : 0)}`;
    this.drawBtn.visible = hasCoins;
    this.drawBtn.gray = !canDrawCoins;
    this.drawRed.visible = canDrawCoins;
    this.drawTF.set(info?.betCoinInvalidTime, () => this.redraw());
    this.offerTF.text = canDrawCoins ? `本轮可领${KingBattleGlobalSettingLO.CURRENCY_MIN}枚` : '';
    this.offerTF.node.visible = canDrawCoins;
  }
}

/** Open ones, then byes, then those that the attacker has won. */
function keyOf({ match }: BetEntry): number {
  if (!match || match.end) return Number(!!match?.attackerWin);
  return match.attackerShowVo && match.defenderShowVo ? 3 : 2;
}

function isLit(tab: PhaseTab): boolean {
  const { currentPhase, canDrawCoins, canBet, book } = KingBattleModule.ins;
  const isSeen = tab[0] === KingBattlePhase.KING_BATTLE_256 || !currentPhase?.isBefore(tab[0]);
  return isSeen && (canDrawCoins || (canBet && book.hasOpenMatch && tabOf(currentPhase) === tab));
}

function drawCoins(): void {
  const { info } = KingBattleModule.ins;
  if (!info) App.log.warn('服务端玩家数据不存在');
  else if (info.betCoinInvalidTime > TimerMgr.time) App.tips.toast('下阶段开始可领取');
  else KingBattleNetCmd.ins.getDrawBetCoin();
}
