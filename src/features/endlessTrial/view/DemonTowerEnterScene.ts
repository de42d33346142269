import { BattleType } from '#battle/sim/data/BattleType';
import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { showEnemyFight } from '#battle/view/hud/preview/showEnemyFight';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ClickInterval } from '#framework/time/ClickInterval';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { ClaimState } from '#model/claim/ClaimState';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { EndlessCellConfigLO } from '#tables/endlessTrial/EndlessCellConfigLO';
import { EndlessValueConfigLO } from '#tables/endlessTrial/EndlessValueConfigLO';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { EndlessChallengeState, EndlessModule } from '../EndlessModule';
import { EndlessNetCmd } from '../EndlessNetCmd';
import { nextReset, type Tier, tierName } from '../tiers';
import { DemonTowerAddidtionWin } from './DemonTowerAddidtionWin';
import { DemonTowerEnterSceneH } from './DemonTowerEnterScene.h';
import { DemonTowerPresetWin } from './DemonTowerPresetWin';
import { DemonTowerRewardWin } from './DemonTowerRewardWin';

const ONE_KEY_CLICK_MS = 3000;
const CHALLENGE_CLICK_MS = 500;
const { CHOOSE_BUFF, CHOOSE_BUFF_AT_BACK_LEVEL, CLEARED_ALL, NEVER_CLEARED, QUICK_CHALLENGE } = EndlessChallengeState;
const BUTTON_TEXTS: Readonly<Record<number, string>> = {
  [CLEARED_ALL]: '已通关',
  [NEVER_CLEARED]: '挑战',
  [QUICK_CHALLENGE]: '快速挑战',
};

/** The endless trial: today's next tier with its guard, what it pays, and the buffs of the climb. */
@component('DemonTowerEnterScene')
export class DemonTowerEnterScene extends DemonTowerEnterSceneH {
  private portrait: BossPortrait | undefined;

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
    this.portrait = new BossPortrait(this.enemyRoleBox);
    this.addClick(this.challengeBtn, this.goOn);
    this.addClick(this.presetBtn, this.openPreset);
    this.addClick(this.rankBtn, () => RankingWin.openUI(RankingMgr.ins.getRankData(RankType.ENDLESS)));
    this.addClick(this.rewardsBtn, () => DemonTowerRewardWin.openUI());
    this.addClick(this.deployBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_MAIN_DEPLOY));
    this.addClick(this.fundBtn, () => MainUIMgr.ins.openFun(UiId.FUND, UiId.FUND_TRAIN_TOWER));
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override regView(): void {
    this.regViewFun(EndlessModule.ins, EndlessModule.ANY_CHANGE, this.redraw);
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, this.redraw);
    followLevel(this, this.showUnlocks);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.showUnlocks);
    followReconnection(this, this.redraw);
  }

  override onShow(): void {
    BattleRoomMgr.ins.show(BattleType.ENDLESS.name);
    this.titleView.setData(UiId.ENDLESS);
    this.showResetTime();
    this.redraw();
  }

  getBattleBtn(): Button {
    return this.challengeBtn;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  private get isChoosing(): boolean {
    const state = EndlessModule.ins.challengeBtnState();
    return state === CHOOSE_BUFF || state === CHOOSE_BUFF_AT_BACK_LEVEL;
  }

  private redraw(): void {
    const { historyTierId, preset, curShowLevelLo } = EndlessModule.ins;
    const state = EndlessModule.ins.challengeBtnState();
    if (curShowLevelLo) this.showTier(curShowLevelLo);
    this.bestBox.visible = historyTierId > 0;
    this.bestTF.text = `历史最高：${tierName(historyTierId)}`;
    this.additionList.show(EndlessCellConfigLO.getAll(), (item, cell) => item.setData(cell));
    const choice = preset.isAutoPreset ? '一键选择' : '选择加成';
    this.challengeBtn.text = BUTTON_TEXTS[state] ?? (this.isChoosing ? choice : '继续挑战');
    this.redPoint.visible = state === QUICK_CHALLENGE;
    this.fundBtn.visible = MainUIMgr.ins.checkFun(UiId.FUND_TRAIN_TOWER);
    this.presetBtn.text = preset.isAutoPreset ? '启用中' : '加成预设';
    this.showUnlocks();
    this.showStage();
  }

  private showUnlocks(): void {
    const { AUTO_CONDITION_ID, PRESET_CONDITION_ID } = EndlessValueConfigLO;
    this.presetBtn.gray = !ConditionMgr.checkCondition(PRESET_CONDITION_ID);
    const isAutomatic = ConditionMgr.checkCondition(AUTO_CONDITION_ID);
    this.autoConTF.text = isAutomatic ? '' : `${ConditionSettingLO.get(AUTO_CONDITION_ID)?.pop}后开启自动挑战功能`;
  }

  private showTier({ id, layer, level, monsterId, firstRewards, rewardList }: Tier): void {
    this.titleTF.text = `第${layer}层第${level}关`;
    const [first] = firstRewards?.list ?? [];
    this.firstRew.visible = this.firstCaptionTF.visible = !!first;
    if (first) {
      const state = EndlessModule.ins.checkIsHistoryWin(id) ? ClaimState.CLAIMED : ClaimState.UNREACHED;
      this.firstRew.setData({ reward: first, state, onClaim: () => {} });
    }
    this.rewardsBox.array = rewardList?.list;
    void this.showGuard(monsterId);
  }

  private async showGuard(monsterId: number): Promise<void> {
    this.enemyBox.visible = false;
    const guard = await this.portrait?.showMonster(monsterId);
    if (!guard) return;
    this.enemyBox.visible = true;
    this.nameTF.text = guard.name;
    showEnemyFight(this.fightTF, guard.lineup);
  }

  /** The cell stays hidden for as long as the game gives no stage rewards. */
  private showStage(): void {
    const { stages } = EndlessModule.ins;
    const stage = stages.rows.find((row) => stages.stateOf(row) !== ClaimState.CLAIMED) ?? stages.rows.at(-1);
    if (!stage?.rewards) return;
    const onClaim = () => EndlessNetCmd.ins.DrawStageReward(stage.id);
    this.stageCell.setData({ reward: stage.rewards, state: stages.stateOf(stage), onClaim });
  }

  private showResetTime(): void {
    this.timeTF.set(nextReset(), () => this.showResetTime());
  }

  private goOn(): void {
    // A quick second tap would begin the fight that the choice has put under the finger.
    if (EndlessNetCmd.ins.choiceLock.isLocked) return;
    if (EndlessModule.ins.challengeBtnState() === QUICK_CHALLENGE) EndlessNetCmd.ins.openChance();
    else if (!this.isChoosing) this.challenge();
    else if (EndlessModule.ins.preset.isAutoPreset) this.chooseByPreset();
    else DemonTowerAddidtionWin.openUI();
  }

  @ClickInterval(ONE_KEY_CLICK_MS)
  private chooseByPreset(): void {
    EndlessNetCmd.ins.oneKeySelect();
  }

  @ClickInterval(CHALLENGE_CLICK_MS)
  private challenge(): void {
    const { curTierId, isLimit } = EndlessModule.ins;
    if (isLimit) App.tips.toast('没有下一关了');
    else EndlessNetCmd.ins.challenge(curTierId);
  }

  private openPreset(): void {
    if (ConditionMgr.checkCondition(EndlessValueConfigLO.PRESET_CONDITION_ID, true)) DemonTowerPresetWin.openUI();
  }
}
