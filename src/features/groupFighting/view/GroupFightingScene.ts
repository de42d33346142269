import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankingMsg } from '#features/ranking/RankingMsg';
import { RankType } from '#features/ranking/RankType';
import { RankingView } from '#features/ranking/view/RankingView';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { ClaimState } from '#model/claim/ClaimState';
import { serverName } from '#model/player/serverName';
import { GroupFightingValueConfigLO as Value } from '#tables/groupFighting/GroupFightingValueConfigLO';
import { TabData } from '#ui/frames/TabData';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { GroupFightingModule } from '../GroupFightingModule';
import { GroupFightingMsg } from '../GroupFightingMsg';
import { GroupFightingNetCmd } from '../GroupFightingNetCmd';
import { nextStage, shownStage } from '../stages';
import { GroupFightingFirstStageRewTips } from './GroupFightingFirstStageRewTips';
import { GroupFightingLikeScene } from './GroupFightingLikeScene';
import { GroupFightingQuickBattleMatchWin } from './GroupFightingQuickBattleMatchWin';
import { GroupFightingRankView } from './GroupFightingRankView';
import { GroupFightingRecordWin } from './GroupFightingRecordWin';
import { GroupFightingRewardWin } from './GroupFightingRewardWin';
import { GroupFightingSceneH } from './GroupFightingScene.h';
import { GroupFightingUseQuickWin } from './GroupFightingUseQuickWin';

const { MODULE_INFO, ACTIVITY_UPDATE, ATTACK } = GroupFightingMsg;

/** The season of group fighting: the best three, the player's stage, and the way to the next opponent. */
@component('GroupFightingScene')
export class GroupFightingScene extends GroupFightingSceneH {
  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
    this.titleView.setData(UiId.GROUP_FIGHTING);
  }

  override regView(): void {
    this.regViewFun(GroupFightingModule.ins, [MODULE_INFO, ACTIVITY_UPDATE, ATTACK], this.draw);
    this.regViewFun(GroupFightingModule.ins, ACTIVITY_UPDATE, this.greetSeason);
    this.regViewFun(RankingModule.ins, RankingMsg.UPDATE_RANKING_LIST, this.showBest);
  }

  override onShow(): void {
    this.addClick(this.matchBtn, this.match);
    this.addClick(this.shortcutBtn, this.openQuick);
    this.addClick(this.rankBtn, openRankings);
    this.addClick(this.reportBtn, () => GroupFightingRecordWin.openUI());
    this.addClick(this.rewardBtn, () => GroupFightingRewardWin.openUI());
    this.addClick(this.worshipBtn, () => GroupFightingLikeScene.openUI());
    this.addClick(this.shopBtn, () => MainUIMgr.ins.openFun(UiId.MALL_ENTER, Value.SHOP_ID));
    this.addClick(this.rewardDetailBtn, this.claimStage);
    this.addClick(this.closeBtn, this.closeSelf);
    BattleRoomMgr.ins.show(BattleType.GROUP_FIGHTING.name);
    GroupFightingNetCmd.ins.stageChange();
    void GroupFightingModule.ins.askGloryRank();
    this.draw();
    this.showBest();
  }

  /** For guides. */
  getMatchBtn() {
    return this.matchBtn;
  }

  private draw(): void {
    const { isOpen, endTime, player, freeTimesLeft, paidTimesLeft, canQuickFight } = GroupFightingModule.ins;
    if (!isOpen) {
      this.timer.callLater(this, this.closeSelf);
      return;
    }
    const { row, name, hasStars } = shownStage(player?.stage);
    const integral = player?.integral ?? 0;
    this.timeTF.set(endTime);
    this.stageItem.setData(row, hasStars);
    this.segmentNameTF.text = name;
    this.proBox.visible = !!nextStage(row);
    this.scoreProgress.progress = integral / Value.UP_STAGE_SCORE;
    this.scoreProgressTF.text = nextStage(row) ? `${integral}/${Value.UP_STAGE_SCORE}` : '战胜名次更高的玩家提升排名';
    this.freeTimeTF.node.visible = freeTimesLeft > 0;
    this.freeTimeTF.text = `剩余免费次数：${freeTimesLeft}`;
    this.costTimeTF.node.visible = freeTimesLeft === 0;
    this.costTimeTF.text = `今日剩余购买次数：${paidTimesLeft}`;
    this.costBox.setTimes(freeTimesLeft === 0 && paidTimesLeft > 0 ? Value.COST_ITEMS : undefined);
    this.shortcutBtn.visible = canQuickFight;
  }

  /** The scene closes with its season, unless the device sleeps into the next one. */
  private greetSeason(): void {
    if (GroupFightingModule.ins.isOpen) GroupFightingNetCmd.ins.stageChange();
  }

  private showBest(): void {
    const data = RankingMgr.ins.getRankData(RankType.GROUP_FIGHTING_GLORY);
    if (!data) return;
    const best = data.getTopThree();
    for (const [index, place] of [this.topOne, this.topTwo, this.topThree].entries()) {
      const player = RankingModule.ins.getPlayerVo(best[index]);
      place.setData(best[index], data);
      place.setRank(index + 1);
      place.valueTF.text = player ? serverName(player.id) : '';
    }
  }

  private match(): void {
    if (!GroupFightingModule.ins.checkAttempt()) return;
    GroupFightingNetCmd.ins.refresh(ifStillHere((opponent) => GroupFightingQuickBattleMatchWin.openUI(opponent)));
  }

  private openQuick(): void {
    const { freeTimesLeft, paidTimesLeft } = GroupFightingModule.ins;
    if (freeTimesLeft + paidTimesLeft > 0) GroupFightingUseQuickWin.openUI();
    else App.tips.toast('今日已无挑战次数');
  }

  /** Claims the reward of a stage. Until it is due the player sees what it will be. */
  private claimStage(): void {
    const { shownReward: stage, stageRewards } = GroupFightingModule.ins;
    if (!stage) return;
    if (stageRewards.stateOf(stage) === ClaimState.CLAIMABLE) GroupFightingNetCmd.ins.drawStateReward([stage.id]);
    else void TipsMgr.show(this.rewardDetailBtn, GroupFightingFirstStageRewTips, stage);
  }
}

function openRankings(): void {
  const tab = (uiId: UiId, type: RankType, view: typeof RankingView | typeof GroupFightingRankView) =>
    new TabData(uiId, view, [RankingMgr.ins.getRankData(type)]);
  RankingWin.openUI([
    tab(UiId.GROUP_FIGHTING_GLORY, RankType.GROUP_FIGHTING_GLORY, RankingView),
    tab(UiId.GROUP_FIGHTING_RANK, RankType.GROUP_FIGHTING, GroupFightingRankView),
  ]);
}
