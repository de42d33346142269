import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { CommonRankRewardTemplateView } from '#features/ranking/reward/view/CommonRankRewardTemplateView';
import { RankingView } from '#features/ranking/view/RankingView';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { hasId } from '#framework/tally';
import { nextMidnight } from '#framework/time/midnights';
import { UiId } from '#framework/UiId';
import { ClaimState } from '#model/claim/ClaimState';
import { CorpsSceretBossConfigLO } from '#tables/guildSecret/CorpsSceretBossConfigLO';
import { CorpsSceretConfigValueLO as Values } from '#tables/guildSecret/CorpsSceretConfigValueLO';
import { TabData } from '#ui/frames/TabData';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsSceretModule, DAILY_ATTACKS } from './CorpsSceretModule';
import { CorpsSceretNetCmd } from './CorpsSceretNetCmd';
import { CorpsSecretMsg } from './CorpsSecretMsg';
import { CorpsSecretSceneH } from './CorpsSecretScene.h';

const UNNAMED = '秘境BOSS';

const model = () => CorpsSceretModule.ins;

/** The secret place of the guild: officers wake its boss, and everybody fights it. */
@component('CorpsSecretScene')
export class CorpsSecretScene extends CorpsSecretSceneH {
  private portrait: BossPortrait | undefined;
  private shownBoss: number | null | undefined;

  static override openUI(): void {
    const { corpsLv } = CorpsModule.ins;
    if (!MainUIMgr.ins.checkFun(UiId.CORPS_SECRET, true)) return;
    if (corpsLv < Values.CORPS_OPEN_LEVEL) App.tips.toast(`帮派等级到达${Values.CORPS_OPEN_LEVEL}后开启`);
    else super.openUI();
  }

  override onInit(): void {
    this.portrait = new BossPortrait(this.role);
    this.addClick(this.attackBtn, attack);
    this.addClick(this.openBtn, wake);
    this.addClick(this.lookBtn, () => viewRanks(1));
    this.addClick(this.rankBox, () => viewRanks(0));
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(model(), CorpsSecretMsg.INFO_UPDATE, this.draw);
    this.regViewFun(model(), CorpsSecretMsg.HEALTH_UPDATE, this.showHealth);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_MENBERS_UP, this.showButtons);
  }

  override onShow(): void {
    this.titleView.setData(UiId.CORPS_SECRET);
    this.shownBoss = undefined;
    this.draw();
    model().load();
  }

  private draw(): void {
    const { row, hasBoss, info, showText } = model();
    this.nameTF.text = hasBoss ? `${row?.bossName || UNNAMED}·难度${info.level ?? 1}` : UNNAMED;
    this.rewardContentBox.array = row?.attackReward?.list;
    this.sleepImg.visible = !hasBoss;
    this.progress.visible = this.processTF.visible = hasBoss;
    this.restTF.text = hasBoss ? '' : '未开启';
    this.hintTF.text = hasBoss ? '' : '帮主或副帮主激活后，可战至午夜';
    this.hoursTF.text = hasBoss ? '' : showText;
    this.timeTF.set(hasBoss ? nextMidnight() : 0, () => {
      this.restTF.text = '秘境已关闭';
    });
    const boss = info.baseId ?? null;
    if (boss !== this.shownBoss) void this.showBoss();
    this.shownBoss = boss;
    this.showHealth();
  }

  private async showBoss(): Promise<void> {
    this.lineupBox.show([], () => {});
    this.portrait?.hide();
    const monsterId = CorpsSceretBossConfigLO.get(1)?.fighterId;
    if (!model().hasBoss || !monsterId) return;
    const boss = await this.portrait?.showMonster(monsterId);
    if (boss) this.lineupBox.show(boss.lineup.maInfoVos ?? [], (item) => item.setData());
  }

  private showHealth(): void {
    const { damagePercent, stageCondition, stages, rankList, hasBoss, isBossAlive } = model();
    this.progress.progress = damagePercent / 100;
    this.processTF.text = `${damagePercent}%`;
    this.stageBar.show(
      damagePercent,
      stageCondition.map((stage, place) => ({
        threshold: stage.percent,
        text: stage.percent < 100 ? `${stage.percent}%` : '击杀',
        prize: {
          reward: `normal_chest_${Math.min(5, place + 2)}`,
          // What a fallen boss still owed has come by mail.
          state: hasBoss && !isBossAlive ? ClaimState.CLAIMED : stages.stateOf(stage),
          onClaim: () => CorpsSceretNetCmd.ins.drawSegReward(stage.id),
          onPreview: () => tellStage(stage.id),
        },
      })),
    );
    this.rankBox.visible = rankList.length > 0;
    this.rankList.show([0, 1, 2], (item, place) => item.setData(rankList[place]));
    this.showButtons();
  }

  private showButtons(): void {
    const { restAttackTime, restBuyTime, openingsLeft, isBossAlive, isOfficer } = model();
    const mainBtn = isOfficer && !isBossAlive ? this.openBtn : this.attackBtn;
    // The button comes in the place of the other: a tap that was aimed at that one neither pays nor fights.
    if (!mainBtn.visible) CorpsSceretNetCmd.ins.battleLock.holdUntilSeen();
    for (const button of [this.openBtn, this.attackBtn]) button.visible = button === mainBtn;
    this.openBtn.gray = openingsLeft <= 0;
    this.attackRedImg.visible = isBossAlive && restAttackTime > 0;
    this.attackBtn.gray = !isBossAlive;
    this.costView.setTimes(Values.OPEN_SCERET_COST);
    this.attemptsView.show({
      left: restAttackTime,
      most: DAILY_ATTACKS,
      caption: '挑战次数：',
      buy: () => buy(),
    });
    this.buyTF.text = `剩余购买次数：${restBuyTime}`;
    this.priceView.setTimes(Values.BUY_ATTACK_TIMES_COST);
  }
}

function attack(): void {
  const { hasBoss, isBossAlive, restAttackTime } = model();
  if (!hasBoss) App.tips.toast('秘境boss未开启');
  else if (restAttackTime <= 0) App.tips.toast('当前无挑战次数');
  else if (!isBossAlive) App.tips.toast('秘境boss被击杀');
  else CorpsSceretNetCmd.ins.attack();
}

function wake(): void {
  const { openingsLeft, isInTime, showText } = model();
  if (openingsLeft <= 0) App.tips.toast('开启达上限');
  else if (!isInTime) App.tips.toast(showText);
  else CorpsSceretNetCmd.ins.openSceret();
}

/**
 * Sells challenges. While the question is open, others may beat the boss, or midnight may bring new challenges, so
 * everything is checked again after a yes. `agreed` is then the number of challenges that were left when it was asked.
 */
function buy(agreed?: number): void {
  const price = Values.BUY_ATTACK_TIMES_COST;
  const { restAttackTime } = model();
  if (model().restBuyTime <= 0) App.tips.toast('当天购买次数达到上限');
  else if (!model().canFightToday) App.tips.toast('今日已没有可挑战的秘境首领');
  else if (agreed === undefined) {
    const question = `是否使用${price?.parser?.getName()}×${price?.amount}增加一次挑战次数`;
    ConfirmWin.openTips(question, () => buy(restAttackTime));
  } else if (restAttackTime > agreed) App.tips.toast('挑战次数已恢复');
  else if (!price || price.isEnough(true)) CorpsSceretNetCmd.ins.buyAttackTimes(1);
}

/** Tells why a tap on a chest gives nothing. */
function tellStage(boxId: number): void {
  const { hasBoss, isBossAlive, info } = model();
  if (!hasBoss) App.tips.toast('帮派秘境还没开启');
  else if (!isBossAlive && !hasId(info.drawSegRewards ?? [], boxId)) {
    App.tips.toast('BOSS已被击杀，相关奖励已通过邮件发放');
  }
}

function viewRanks(tab: number): void {
  const tabs = [
    new TabData(UiId.CORPS_TRIAL_RANKING, RankingView, [RankingMgr.ins.getRankData(UiId.CORPS_SECRET)]),
    new TabData(UiId.CORPS_TRIAL_RANK_REWARD, CommonRankRewardTemplateView, [
      RankingMgr.ins.getData(UiId.CORPS_SECRET),
      UiId.CORPS_SECRET,
    ]),
  ];
  RankingWin.openUI1(tabs, tab);
}
