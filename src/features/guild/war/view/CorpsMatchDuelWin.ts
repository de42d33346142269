import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import { followReconnection } from '#login/account/followReconnection';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { closeWithGuild } from '../../closeWithGuild';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { CorpsMatchMsg } from '../CorpsMatchMsg';
import { CorpsMatchNetCmd } from '../CorpsMatchNetCmd';
import { CorpsMatchFortressScene } from '../map/CorpsMatchFortressScene';
import type { WarPhase } from '../WarCalendar';
import { CorpsMatchDuelWinH } from './CorpsMatchDuelWin.h';
import { CorpsMatchRecordWin } from './CorpsMatchRecordWin';
import { CorpsMatchRewardWin } from './CorpsMatchRewardWin';
import { openWarRanking } from './openWarRanking';

const model = () => CorpsMatchModule.ins;

const NEXT: Readonly<Partial<Record<WarPhase, string>>> = {
  noSeason: '开启新赛季',
  noRound: '开启下一轮',
  seasonOver: '后赛季结束',
};

/** The way into the guild war: who fights whom, or between two rounds the best guilds of the season. */
@component('CorpsMatchDuelWin')
export class CorpsMatchDuelWin extends CorpsMatchDuelWinH {
  static override openUI(): void {
    if (model().isOpen(true)) super.openUI();
  }

  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(model(), Object.values(CorpsMatchMsg), this.draw);
    // A round has changed the scores of the season.
    this.regViewFun(model(), CorpsMatchMsg.CORPS_MATCH_ACTIVITY_UPDATE, this.askForBest);
    followReconnection(this, this.ask);
  }

  override onShow(): void {
    this.addClick(this.challegeBtn, this.enter);
    this.addClick(this.reportBtn, () =>
      CorpsMatchNetCmd.ins.viewTotalRecord(ifStillHere((rounds) => CorpsMatchRecordWin.openUI(rounds))),
    );
    this.addClick(this.rankBtn, openWarRanking);
    this.addClick(this.rewardBtn, () => CorpsMatchRewardWin.openUI());
    this.ask();
    this.draw();
  }

  private get isInRound(): boolean {
    return model().calendar.isRound && model().qualification === 'qualified';
  }

  private ask(): void {
    model().load();
    CorpsMatchNetCmd.ins.getMatchInfo();
    this.showBest();
    this.askForBest();
  }

  private askForBest(): void {
    RankingModule.ins.getRanking(RankType.CORPS_MATCH, 1, () => this.isValid && this.showBest());
  }

  private draw(): void {
    const { calendar, pairing, achieveTotalRed } = model();
    const { isInRound } = this;
    this.versusBox.visible = isInRound;
    this.podiumBox.visible = !isInRound;
    this.flag1.setData(pairing?.owner);
    this.flag2.setData(pairing?.opponent);
    this.timeTF.setTemplate(isInRound ? `$1${calendar.endLabel}` : '$1');
    this.timeTF.set(calendar.activityStateTime, () => this.draw());
    this.descTF.text = descText();
    this.challegeBtn.text = calendar.isRound && calendar.activityState !== 'attack' ? '布防' : '发起进攻';
    this.challegeBtn.gray = !isInRound;
    this.dueRed.visible = model().getRedPoint();
    this.rewardRed.visible = achieveTotalRed;
  }

  private showBest(): void {
    const data = RankingMgr.ins.getRankData(RankType.CORPS_MATCH);
    const best = data?.getTopThree() ?? [];
    for (const [index, place] of [this.corps1, this.corps2, this.corps3].entries()) {
      place.setData(best[index], data);
      place.setRank(index + 1);
    }
  }

  private enter(): void {
    if (!model().checkStart(true)) return;
    CorpsMatchFortressScene.openUI(model().calendar.activityState !== 'attack');
    this.closeSelf();
  }
}

/** Below the time: what comes then, why the player has to wait for it, or what they may do until then. */
function descText(): string {
  const { qualification, calendar, restChallengeTimes } = model();
  if (qualification === 'tooFewGuilds') return '参赛帮派不足，请等待下一轮';
  if (qualification !== 'qualified') return '新加入的成员请等待下一轮';
  if (calendar.activityState === 'attack') return `剩余进攻次数：${restChallengeTimes}`;
  return NEXT[calendar.activityState] ?? '';
}
