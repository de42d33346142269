import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
import { BattleType } from '#battle/sim/data/BattleType';
import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { watchActivities } from '#features/activity/watchActivities';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { ClaimState } from '#model/claim/ClaimState';
import { windowTitle } from '#model/gainWay/functionTitle';
import { openActivity } from '../../../common/openActivity';
import { GrandLotteryMsg } from '../../../grand/GrandLotteryMsg';
import { LotteryNewThemeModule } from '../../LotteryNewThemeModule';
import { ThemeTrialParser } from '../ThemeTrialParser';
import { ThemeTrialRewardData } from '../ThemeTrialRewardData';
import { damageText, rateTexts } from '../trialTexts';
import { ThemeLotteryTrialAddWin } from './ThemeLotteryTrialAddWin';
import { ThemeLotteryTrialViewH } from './ThemeLotteryTrialView.h';

/** The tab of a theme's trial: the boss, what the grand prize adds against it, and the rewards for damage. */
@component('ThemeLotteryTrialView')
export class ThemeLotteryTrialView extends ThemeLotteryTrialViewH {
  private uiId = '';
  /** The place of the reward that was scrolled to; -1 for none. */
  private place = -1;
  private portrait: BossPortrait | undefined;

  override onInit(): void {
    this.portrait = new BossPortrait(this.modelBox);
  }

  override regView(): void {
    watchActivities(this, this.updateView);
    this.regViewFun(LotteryNewThemeModule.ins, GrandLotteryMsg.GRAND_CHANGE, this.updateView);
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshAttackBack, this.onFought);
  }

  override onShow(): void {
    this.addClick(this.rewardBtn, this.openRankRewards);
    this.addClick(
      this.deployAddBox,
      () => this.parser && ThemeLotteryTrialAddWin.openUI(this.parser.additionDetailInfo()),
    );
    this.addClick(this.challengeBtn, this.challenge);
  }

  onSelectShow(uiId: string): void {
    this.uiId = uiId;
    this.place = -1;
    this.updateView();
  }

  private get parser(): ThemeTrialParser | undefined {
    return openActivity(this.uiId, ThemeTrialParser);
  }

  private challenge(): void {
    const { parser } = this;
    const { name } = BattleType.THEME_TRIAL;
    if (BattleRoomMgr.ins.isRunning(name)) BattleRoomMgr.ins.show(name);
    else if (parser) ActivityNetCmd.ins.fight(parser.activityId);
  }

  private onFought(): void {
    RankingModule.ins.getRanking(RankType.THEME_TRIAL, 1);
    this.updateView();
  }

  private updateView(): void {
    const { parser } = this;
    if (!parser) {
      App.tips.toast('活动已结束');
      return;
    }
    const [art] = parser.relatedMarRews();
    this.titleTF.text = windowTitle(this.uiId);
    this.timeTF.set(parser.endTime);
    this.topHitTF.text = `历史最高伤害：${StringUtil.num2Wan(parser.historyMaxDamage)}`;
    this.deployAddBox.visible = !!art;
    if (art?.baseLo) this.deployCell.setLoData(art.baseLo, art.qualityLo);
    this.deployAttrTF.text = rateTexts(art && parser.additionLo(art.star)).join('\n');
    this.showRewards(parser);
    void this.showBoss(parser);
  }

  private async showBoss(parser: ThemeTrialParser): Promise<void> {
    const boss = await this.portrait?.showMonster(parser.baseLo?.monsterId ?? 0);
    if (!boss) return;
    const grandIds = parser.relatedMarRews().map(({ baseId }) => baseId);
    const isGrand = ({ baseId }: BattleMAInfoVo) => grandIds.includes(Number(baseId));
    const arts = boss.lineup.maInfoVos ?? [];
    this.skillGrandBox.show(arts.filter(isGrand), (item) => item.setData());
    this.skillContentBox.show(
      arts.filter((art) => !isGrand(art)),
      (item) => item.setData(),
    );
  }

  private showRewards(parser: ThemeTrialParser): void {
    const onClaim = () => parser.isOpen() && ActivityNetCmd.ins.drawItemReward(parser.activityId);
    const milestones = parser.damageRewLos.map((row) => ({
      threshold: row.damageValue,
      text: StringUtil.num2Wan(row.damageValue),
      prize: { reward: row.rewards?.item1st ?? '', state: parser.checkDamageRewState(row), onClaim },
    }));
    this.fightPlate.show(damageText(parser.dailyMaxDamage), '今日最高');
    this.proBar.show(parser.dailyMaxDamage, milestones);
    const states = milestones.map(({ prize }) => prize.state);
    const due = states.indexOf(ClaimState.CLAIMABLE);
    const first = due >= 0 ? due : Math.max(0, states.lastIndexOf(ClaimState.CLAIMED));
    // The rewards are drawn again at every change of an activity, but stay where a finger has moved them.
    if (first !== this.place) this.panel.scrollToOffset({ x: first * this.proBar.pitch, y: 0 });
    this.place = first;
  }

  private openRankRewards(): void {
    const { parser } = this;
    if (!parser) return;
    RankingMgr.ins.getData(RankType.THEME_TRIAL, ThemeTrialRewardData)?.setActivityId(parser.activityId);
    CommonRankRewardWin.openUI([RankType.THEME_TRIAL]);
  }
}
