import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { ClaimState } from '#model/claim/ClaimState';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { SeekWayAttackConfigLO } from '#tables/seekWay/SeekWayAttackConfigLO';
import { SeekWayRefreshConfigLO } from '#tables/seekWay/SeekWayRefreshConfigLO';
import { SeekWayValueConfigLO as Value } from '#tables/seekWay/SeekWayValueConfigLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import type { SeekOpponent } from '../records';
import { SeekWayModule } from '../SeekWayModule';
import { SeekWayMsg } from '../SeekWayMsg';
import { SeekWayNetCmd } from '../SeekWayNetCmd';
import { SeekWayStage } from '../SeekWayStage';
import { SeekwayAttackViewH } from './SeekwayAttackView.h';

const SHOWN = 3;

interface PriceTable<Row> {
  get(id: number): Row | undefined;
  getLast(): Row | undefined;
}

/** The price of the day's next purchase. Beyond its rows a table has one price. */
const nextPrice = <Row>(table: PriceTable<Row>, bought: number) => table.get(bought + 1) ?? table.getLast();

/** Three opponents, the attempts of the day, and what the player's score has earned. */
@component('SeekwayAttackView')
export class SeekwayAttackView extends SeekwayAttackViewH {
  /** True once the bar was scrolled to the next reward. From then on it stays where the player leaves it. */
  private hasScrolled = false;

  override regView(): void {
    this.regViewFun(SeekWayModule.ins, SeekWayMsg.INFO, this.showCounts);
    this.regViewFun(SeekWayModule.ins, SeekWayMsg.MIRRORS, this.showOpponents);
    const { PLAYER_NAME_CHANGE, PLAYER_FIGHT_CHANGE } = PlayerMsg;
    this.regViewFun(PlayerModule.ins, [PLAYER_NAME_CHANGE, PLAYER_FIGHT_CHANGE], this.showPlayer);
  }

  override onShow(): void {
    this.addClick(this.refreshBtn, refresh);
  }

  onUpdate(): void {
    this.hasScrolled = false;
    this.showCounts();
    this.showOpponents();
  }

  private showCounts(): void {
    const { info, attacksLeft, skipChoice } = SeekWayModule.ins;
    const { dailyRefreshTimes = 0, dailyBuyRefreshTimes = 0 } = info ?? {};
    const isFree = dailyRefreshTimes < Value.DAILY_REFRESH_TIMES;
    const most = Value.DAILY_FREE_CHALLENGE_TIMES;
    this.attemptsLine.show({ left: attacksLeft, most, caption: '挑战次数:', buy: () => askToBuy() });
    this.freeTF.visible = isFree;
    this.costItem.visible = !isFree;
    this.costItem.setCost(nextPrice(SeekWayRefreshConfigLO, dailyBuyRefreshTimes)?.costItems);
    this.skipBox.show(skipChoice);
    this.showScore();
  }

  private showScore(): void {
    const { score, scoreRewards, info } = SeekWayModule.ins;
    const rows = scoreRewards.rows;
    this.head.setMy();
    this.showPlayer();
    this.scoreTF.text = `积分：${score}`;
    this.rewardBar.show(
      score,
      rows.map((row) => ({
        threshold: row.score,
        prize: row.rewards && {
          reward: row.rewards,
          state: scoreRewards.stateOf(row),
          onClaim: () => SeekWayNetCmd.ins.drawScoreReward(row.id),
        },
      })),
    );
    if (this.hasScrolled || !info || rows.length === 0) return;
    this.hasScrolled = true;
    const states = rows.map((row) => scoreRewards.stateOf(row));
    const due = states.indexOf(ClaimState.CLAIMABLE);
    const first = due < 0 ? states.lastIndexOf(ClaimState.CLAIMED) : due;
    this.rewardPanel.scrollToPercentHorizontal(Math.max(0, first) / rows.length);
  }

  private showPlayer(): void {
    const { name, fight } = PlayerModule.ins.vo;
    this.nameTF.text = `${name}  战力${StringUtil.num2Wan(fight)}`;
  }

  private showOpponents(): void {
    const { info, opponents: all } = SeekWayModule.ins;
    const opponents = [...all].sort((a, b) => b.obtainScore - a.obtainScore).slice(0, SHOWN);
    this.emptyTF.visible = !!info && opponents.length === 0;
    this.opponentBox.show(opponents, (item, opponent) => item.show(opponent, () => challenge(opponent)));
  }
}

function challenge(opponent: SeekOpponent, agreed?: string): void {
  if (SeekWayModule.ins.attacksLeft > 0) SeekWayNetCmd.ins.attack(opponent.id);
  else askToBuy(opponent, agreed);
}

/**
 * Sells attempts. With an opponent the challenge follows at once. A day or the challenges may end while the question is
 * open, so everything is checked again after the answer. `agreed` is the price that the player has accepted.
 */
function askToBuy(opponent?: SeekOpponent, agreed?: string): void {
  // While a purchase is on its way, the player would pay for a second one.
  if (SeekWayNetCmd.ins.battleLock.isLocked) return;
  const { stage, info } = SeekWayModule.ins;
  const bought = info?.dailyBuyAttackTimes ?? 0;
  const left = Value.MAX_BUY_ATTACK_TIMES - bought;
  const price = nextPrice(SeekWayAttackConfigLO, bought)?.costItems;
  const { amount, parser } = price ?? {};
  const cost = `${amount}${parser?.getName()}`;
  if (stage !== SeekWayStage.ATTACK_STAGE) App.tips.toast('挑战阶段已经结束');
  else if (left <= 0) App.tips.toast(opponent ? '挑战次数已达上限' : '已达到最大购买次数');
  else if (cost !== agreed) {
    const text = `是否消耗${opponent ? cost : `[${cost}]`}购买一次挑战次数？(还可购买${left}次)`;
    ConfirmWin.openTips(text, () => (opponent ? challenge(opponent, cost) : askToBuy(undefined, cost)));
  } else if (price?.isEnough(true)) SeekWayNetCmd.ins.buyAttackTimes(1, opponent?.id);
}

function refresh(): void {
  const { dailyRefreshTimes = 0, dailyBuyRefreshTimes = 0 } = SeekWayModule.ins.info ?? {};
  if (dailyRefreshTimes < Value.DAILY_REFRESH_TIMES + dailyBuyRefreshTimes) SeekWayNetCmd.ins.refreshOpponent();
  else if (dailyBuyRefreshTimes >= Value.MAX_BUY_REFRESH_TIMES) App.tips.toast('已达到最大刷新次数');
  else if (nextPrice(SeekWayRefreshConfigLO, dailyBuyRefreshTimes)?.costItems?.isEnough(true)) {
    SeekWayNetCmd.ins.buyRefreshTimes(1);
  }
}
