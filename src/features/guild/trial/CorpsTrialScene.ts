import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import type { Button } from '#engine/controls/Button';
import { ControlEvent } from '#engine/controls/ControlEvent';
import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { CommonRankRewardTemplateView } from '#features/ranking/reward/view/CommonRankRewardTemplateView';
import { RankingView } from '#features/ranking/view/RankingView';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { nextMidnight } from '#framework/time/midnights';
import { UiId } from '#framework/UiId';
import { costMarkup } from '#model/reward/costMarkup';
import { CorpsTrialBossConfigLO } from '#tables/guildTrial/CorpsTrialBossConfigLO';
import { TabData } from '#ui/frames/TabData';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { NoRemindType } from '#ui/windows/NoRemindType';
import { CorpsModule } from '../CorpsModule';
import { closeWithGuild } from '../closeWithGuild';
import { percentOf } from '../percentOf';
import { CorpsTrialAssistWin } from './CorpsTrialAssistWin';
import { TRIAL_RANKING } from './CorpsTrialBossRankData';
import { CorpsTrialKillRewardWin } from './CorpsTrialKillRewardWin';
import { CorpsTrialModule, type TrialBoss } from './CorpsTrialModule';
import { CorpsTrialMsg } from './CorpsTrialMsg';
import { CorpsTrialNetCmd } from './CorpsTrialNetCmd';
import { CorpsTrialRankRewardData } from './CorpsTrialRankRewardData';
import { CorpsTrialSceneH } from './CorpsTrialScene.h';
import { skinOfBoss } from './skinOfBoss';
import { viewChallenges } from './trialRecords';

const GLIDE_SECONDS = 0.3;
const LOCKED = '未通关前置关卡';

const model = () => CorpsTrialModule.ins;

/** The guild's trial: its levels as heads, and the boss of the selected one. */
@component('CorpsTrialScene')
export class CorpsTrialScene extends CorpsTrialSceneH {
  private portrait: BossPortrait | undefined;
  private boss: TrialBoss | undefined;
  /** The guild's level when its boss was last selected by itself. */
  private guildLevel = 0;

  /** Opens when the server has told how far the guild is. */
  static override async openUI(): Promise<void> {
    const open = ifStillHere(() => super.openUI());
    if (!CorpsModule.ins.hasCrops) App.tips.toast('请先加入帮派');
    else if (model().isOpen(true) && (await model().ask())) open();
  }

  override onInit(): void {
    this.portrait = new BossPortrait(this.modelSpine);
    this.levelPanel.node.on(ControlEvent.SCROLL_ENDED, this, this.selectMiddle);
    this.addClick(this.changellageBtn, () => this.challenge());
    this.addClick(this.recordsBtn, () => this.boss && viewChallenges(this.boss));
    this.addClick(this.assistBtn, () => CorpsTrialAssistWin.openUI(this.isCurrent));
    this.addClick(this.limitTimeRewBtn, () => this.boss && CorpsTrialKillRewardWin.openUI(this.boss));
    this.addClick(this.rankBox, this.viewRanks);
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(model(), CorpsTrialMsg.LEVEL_UPDATE, this.followGuild);
    this.regViewFun(model(), CorpsTrialMsg.INFO_UPDATE, this.showInfo);
    this.regViewFun(model(), CorpsTrialMsg.RANK_UPDATE, this.showRanks);
  }

  override onShow(): void {
    this.titleView.setData(UiId.CORPS_TRIAL);
    this.selectCurrent();
  }

  getAttackBtn(): Button {
    return this.changellageBtn;
  }

  private selectCurrent(): void {
    const boss = CorpsTrialBossConfigLO.get(model().curLevel);
    if (!boss) return;
    this.guildLevel = boss.id;
    this.select(boss);
  }

  /** After a reconnection the same level is told again, and the player goes on looking at the boss of their choice. */
  private followGuild(): void {
    if (this.boss && this.guildLevel === model().curLevel) this.select(this.boss);
    else this.selectCurrent();
  }

  private select(boss: TrialBoss): void {
    this.boss = boss;
    if (!model().ranks.has(boss.id) && boss.id < model().curLevel) model().ranks.reload(boss.id);
    this.contentBox.show(model().showBossLos, (head, each) =>
      head.show(each, each.id === boss.id, () => each.id !== this.boss?.id && this.select(each)),
    );
    // The panel learns its new length with the next frame.
    this.timer.frameOnce(1, this, this.glide);
    if (skinOfBoss(boss)) this.portrait?.show({ fighterModelInfo: { modelId: boss.modelId, fight: 0 } }, this.isBeaten);
    else this.portrait?.hide();
    this.showInfo();
    this.showRanks();
  }

  private glide(): void {
    const head = this.contentBox.items.find(({ boss }) => boss?.id === this.boss?.id);
    if (head) this.levelPanel.centreOn(head, GLIDE_SECONDS);
  }

  /** After a drag: the level whose head has come to rest nearest to the middle. */
  private selectMiddle(): void {
    const middle = this.levelPanel.getScrollOffset().x + this.levelPanel.node.w / 2;
    const distance = (index: number) => Math.abs(this.headX(index) - middle);
    const { items } = this.contentBox;
    const nearest = items.map((_head, index) => index).sort((a, b) => distance(a) - distance(b))[0] ?? 0;
    const boss = items[nearest]?.boss;
    if (boss && boss.id !== this.boss?.id) this.select(boss);
    else if (distance(nearest) > 1) this.glide();
  }

  /** From the left end of the panel's content. */
  private headX(index: number): number {
    const [first] = this.contentBox.items;
    return this.levelPanel.node.w / 2 + index * (first?.node.w ?? 0);
  }

  private get isCurrent(): boolean {
    return this.boss?.id === model().curLevel;
  }

  private get isBeaten(): boolean {
    return !!this.boss && (this.boss.id < model().curLevel || (this.isCurrent && !model().isBossAlive));
  }

  private showInfo(): void {
    const { boss, isCurrent } = this;
    if (!boss) return;
    this.rewardBox.array = boss.attackRewards?.list;
    this.showKillReward(boss);
    this.progressBox.visible = isCurrent;
    this.stateTF.text = isCurrent ? '' : this.isBeaten ? '已击杀' : LOCKED;
    this.residueTimesTF.visible = isCurrent;
    const left = model().current?.hpPercentage ?? 0;
    this.progress.progress = left;
    this.progressTF.text = `${Math.ceil(percentOf(left))}%`;
    this.showButton();
    this.resetTimeTF.set(isCurrent ? nextMidnight() : 0);
  }

  private showKillReward({ id }: TrialBoss): void {
    this.limitTimeRewBtn.visible = !!model().limieTimeKillLo(id).now;
    this.rewTimeTF.set(model().tierEndOf(id), () => this.showInfo());
  }

  private showButton(): void {
    const { residueChallengeTimes, resuideBuyChallengeTimes, buyChallengeTimesCosts, isBossAlive } = model();
    const isForSale = this.isCurrent && isBossAlive && residueChallengeTimes <= 0 && resuideBuyChallengeTimes > 0;
    this.residueTimesTF.text = `剩余挑战次数：${residueChallengeTimes + resuideBuyChallengeTimes}`;
    this.changellageBtn.gray = !this.isCurrent || !isBossAlive || residueChallengeTimes + resuideBuyChallengeTimes <= 0;
    this.changellageBtn.text = isForSale ? '' : '挑战';
    this.changellageRedImg.visible = this.isCurrent && model().canFight;
    this.costView.setTimes(isForSale ? buyChallengeTimesCosts : undefined);
  }

  private showRanks(): void {
    const best = model()
      .ranks.entriesOf(this.boss?.id ?? 0)
      .filter(({ rank }) => rank <= 3);
    this.rankBox.visible = best.length > 0;
    this.rankList.show([0, 1, 2], (item, place) => item.setData(best[place]));
  }

  /** Checks everything again after the question, which may be open at midnight. `agreed` is the accepted price. */
  private challenge(agreed?: string): void {
    const { residueChallengeTimes, resuideBuyChallengeTimes, buyChallengeTimesCosts, isBossAlive, isLevelLimit } =
      model();
    if (!this.boss) return;
    if (!this.isCurrent && !this.isBeaten) App.tips.toast(LOCKED);
    else if (this.isCurrent && !isBossAlive && isLevelLimit) App.tips.toast('已通关全部');
    else if (this.isBeaten) App.tips.toast('已击杀');
    else if (residueChallengeTimes > 0) CorpsTrialNetCmd.ins.challenge();
    else if (resuideBuyChallengeTimes <= 0 || !buyChallengeTimesCosts) App.tips.toast('挑战次数不足');
    else {
      const price = costMarkup(buyChallengeTimesCosts, ({ amount }) => `X${amount}`);
      if (price !== agreed) {
        const ask = () => this.challenge(price);
        NoRemindConfirmWin.openUIView(NoRemindType.CORPS_TRIAL_CHALLENGE_TIMES, `是否消耗${price}挑战`, ask);
      } else if (buyChallengeTimesCosts.isEnough(true)) CorpsTrialNetCmd.ins.buyChallengeTimes();
    }
  }

  private viewRanks(): void {
    const { boss } = this;
    const rewards = RankingMgr.ins.getData(TRIAL_RANKING, CorpsTrialRankRewardData);
    if (!boss) return;
    rewards?.setLevel(boss.id);
    RankingWin.openUI([
      new TabData(UiId.CORPS_TRIAL_RANKING, RankingView, [RankingMgr.ins.getRankData(TRIAL_RANKING), boss.id]),
      new TabData(UiId.CORPS_TRIAL_RANK_REWARD, CommonRankRewardTemplateView, [rewards, UiId.CORPS_TRIAL_RANK_REWARD]),
    ]);
  }
}
