import { BattleType } from '#battle/sim/data/BattleType';
import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import type { ClaimableCell } from '#model/claim/ClaimableCell';
import { ClaimState } from '#model/claim/ClaimState';
import { openRankRewards } from '../openRankRewards';
import { type RuneBoss, RuneBossModule, skyOf } from '../RuneBossModule';
import { RuneBossMsg } from '../RuneBossMsg';
import { RuneBossNetCmd } from '../RuneBossNetCmd';
import { RuneBossSceneH } from './RuneBossScene.h';

/** One rune boss: what the player has done to it today, what that earns, and the next attack. */
@component('RuneBossScene')
export class RuneBossScene extends RuneBossSceneH {
  private portrait: BossPortrait | undefined;
  private boss: RuneBoss | undefined;
  private isGuided = false;

  override onInit(): void {
    this.portrait = new BossPortrait(this.modelBox);
    this.addClick(this.challengeBtn, this.challenge);
    this.addClick(this.sweepBtn, this.sweep);
    this.addClick(this.rewardBtn, () => this.boss && openRankRewards(this.boss.id));
    this.addClick(this.BattleLineupBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_MAIN_DEPLOY));
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override regView(): void {
    const { RUNE_BOSS_CHALLENGE, RUNE_BOSS_CHALLENGE_TIMES, RUNE_BOSS_REWARD_CHANGE, RUNE_BOSS_END } = RuneBossMsg;
    this.regViewFun(RuneBossModule.ins, RUNE_BOSS_CHALLENGE, this.showResults);
    this.regViewFun(RuneBossModule.ins, RUNE_BOSS_CHALLENGE_TIMES, this.showCounts);
    this.regViewFun(RuneBossModule.ins, RUNE_BOSS_REWARD_CHANGE, this.showRewards);
    this.regViewFun(RuneBossModule.ins, RUNE_BOSS_END, this.closeSelf);
    followPlaces(this, this.askRank);
  }

  override onShow(boss: RuneBoss): void {
    BattleRoomMgr.ins.show(BattleType.RUNE_DUNGEON_CROSS.name);
    this.boss = boss;
    this.isGuided = false;
    this.titleView.setData(UiId.RUNE_BOSS);
    this.bgImg.skin = skyOf(boss);
    this.nameTF.text = boss.name;
    this.skipBox.show(RuneBossModule.ins.skip);
    this.showResults();
    void this.showBoss(boss);
  }

  getchallengeBtn(): Button {
    this.isGuided = true;
    return this.challengeBtn;
  }

  /** For guides: the first reward that can be claimed. */
  getRewardListItem(): ClaimableCell | undefined {
    const { damageRewLos, damageRewards } = RuneBossModule.ins;
    const place = damageRewLos.findIndex((row) => damageRewards.stateOf(row) === ClaimState.CLAIMABLE);
    return this.proBar.markerAt(place)?.prizeCell;
  }

  private async showBoss({ monsterId }: RuneBoss): Promise<void> {
    this.skillBox.show([], () => {});
    const boss = await this.portrait?.showMonster(monsterId);
    if (boss) this.skillBox.show(boss.lineup.maInfoVos ?? [], (item) => item.setData());
  }

  private showResults(): void {
    this.showCounts();
    this.showRewards();
    this.showRank();
    this.askRank();
  }

  private askRank(): void {
    RankingModule.ins.getRanking(RankType.RUNE_DUNGEON_DAILY, 1, () => this.isValid && this.showRank());
  }

  private showRank(): void {
    const rank = RankingModule.ins.getAskerInfo(RankType.RUNE_DUNGEON_DAILY)?.rank ?? 0;
    this.rankTF.text = rank > 0 ? `今日第${rank}名` : '未上榜';
  }

  private showCounts(): void {
    const model = RuneBossModule.ins;
    const { dailyDamage = 0, weeklyDamage = 0 } = model.info;
    this.todayTF.text = `今日最高伤害${StringUtil.num2Wan(dailyDamage)}`;
    this.topHitTF.text = `今日累计伤害：${StringUtil.num2Wan(weeklyDamage)}`;
    this.redPointImg.visible = !!this.boss && model.battleRed(this.boss);
    this.residueTF.text = model.hasBuyLimit ? `剩余可购买次数：${model.buyTimesLeft}` : '';
    this.attemptsView.show({ left: model.residueTimes, most: model.challengeTimes, buy: () => model.buyHandler() });
  }

  private showRewards(): void {
    const { damageRewLos, damageRewards, info } = RuneBossModule.ins;
    const milestones = damageRewLos.map((row) => ({
      threshold: row.damage,
      text: StringUtil.num2Wan(row.damage),
      prize: { reward: row.rewards?.item1st ?? '', state: damageRewards.stateOf(row), onClaim: claim },
    }));
    const total = info.weeklyDamage ?? 0;
    this.damagePlate.show(StringUtil.num2Wan(total), '今日累计');
    this.proBar.show(total, milestones);
    const states = milestones.map(({ prize }) => prize.state);
    const due = states.indexOf(ClaimState.CLAIMABLE);
    const first = due >= 0 ? due : Math.max(0, states.lastIndexOf(ClaimState.CLAIMED));
    this.panel.scrollToOffset({ x: first * this.proBar.pitch, y: 0 });
  }

  private challenge(): void {
    if (this.isGuided) GuideMgr.ins.submitTaskOf('RuneBossChallengeGuide');
    this.isGuided = false;
    this.fight((id) => RuneBossNetCmd.ins.attack(id));
  }

  private sweep(): void {
    if (RuneBossModule.ins.info.dailyAttackTimes) this.fight((id) => RuneBossNetCmd.ins.swap(id));
    else App.tips.toast('当前未挑战过，不可扫荡');
  }

  private fight(send: (bossId: string) => void): void {
    const { boss } = this;
    const model = RuneBossModule.ins;
    if (!boss || !model.IsTimeOpen(true)) return;
    if (!model.isCanBattle(boss)) App.tips.toast('已过挑战时间');
    else if (model.residueTimes > 0) send(boss.id);
    else model.buyHandler();
  }
}

function claim(): void {
  GuideTaskModel.ins.submitTask();
  GuideMgr.ins.upDis();
  RuneBossNetCmd.ins.oneKeyDrawDamageReward();
}
