import { MonsterLineups } from '#battle/net/MonsterLineups';
import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ClickInterval } from '#framework/time/ClickInterval';
import { nextMidnight } from '#framework/time/midnights';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import { type Difficulty, DiffState, TowerModule } from '../TowerModule';
import { TowerMsg } from '../TowerMsg';
import { TowerNetCmd } from '../TowerNetCmd';
import { TowerDailyRewardWin } from './TowerDailyRewardWin';
import { TowerEnterSceneH } from './TowerEnterScene.h';
import { TowerStrategyInfoWin } from './TowerStrategyInfoWin';

const CLICK_MS = 1200;
const STATE_WORDS: Readonly<Record<number, string>> = {
  [DiffState.LOCKED]: '未解锁',
  [DiffState.WAITING]: '新难度',
  [DiffState.CLEARED]: '已通关',
};

/** The trial tower: the player's floor with its guard, what it pays, and the way to the next box. */
@component('TowerEnterScene')
export class TowerEnterScene extends TowerEnterSceneH {
  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
    this.addClick(this.startBtn, this.climb);
    this.addClick(this.infoBtn, () => TowerStrategyInfoWin.openUI());
    this.addClick(this.rewardBtn, () => TowerDailyRewardWin.openUI());
    this.addClick(this.rankBtn, () => RankingWin.openUI(RankingMgr.ins.getRankData(RankType.TOWER)));
    this.addClick(this.BattleLineupBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_MAIN_DEPLOY));
    this.addClick(this.fundBtn, () => MainUIMgr.ins.openFun(UiId.FUND, UiId.FUND_LOTTERY));
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override regView(): void {
    const model = TowerModule.ins;
    this.regViewFun(model, [TowerMsg.TOWER_LOGIN_UPDATE, TowerMsg.TOWER_DIFF_UPDATE], this.updateView);
    // A player who has grown in the meantime may pass without a battle.
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, this.updateView);
    this.regViewFun(model, TowerMsg.TOWER_SWEEP, this.updateDailyReward);
    this.regViewFun(model, [TowerMsg.TOWER_LEVEL_UPDATE, TowerMsg.TOWER_NODE_REW_UPDATE], () =>
      this.towerPanel.sink(() => this.updateView()),
    );
  }

  override onShow(): void {
    BattleRoomMgr.ins.show(BattleType.TOWER.name);
    this.titleView.setData(UiId.TOWER);
    TowerModule.ins.updateDiff(true);
    this.skipBox.show(TowerModule.ins.skip);
    this.showResetTime();
    this.updateView();
  }

  getBattleBtn(): Button {
    return this.startBtn;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  private updateView(): void {
    const { current, skip } = TowerModule.ins;
    this.towerPanel.updateTower();
    this.showButton();
    // The enemy's strength decides between a battle and a quick pass.
    if (current) void MonsterLineups.ins.get(current.monsterId).then(() => this.isValid && this.showButton());
    this.updateRewardList();
    this.updateProgress();
    this.updateDailyReward();
    this.showDifficulties();
    this.skipBox.visible = skip.isUnlocked;
    this.fundBtn.visible = MainUIMgr.ins.checkFun(UiId.FUND_LOTTERY);
  }

  /** What the next floor pays, or the box that waits; in its place what keeps the player from climbing. */
  private updateRewardList(): void {
    const { nodeRewardLo, current, isNeedSelectDiff } = TowerModule.ins;
    const canFight = !!current && !isNeedSelectDiff;
    this.infoBtn.visible = canFight;
    this.rewardBox.visible = canFight || !!nodeRewardLo;
    const notice = current ? '新难度已开启，请先选择' : '已登绝顶，全塔通关';
    this.noticeTF.text = canFight || nodeRewardLo ? '' : notice;
    this.rewardContentBox.array = (nodeRewardLo?.nodeRewards ?? current?.rewards)?.list;
    this.captionTF.text = nodeRewardLo ? '宝箱奖励' : '首通奖励';
  }

  private updateProgress(): void {
    const { nodeTotalPro } = TowerModule.ins;
    this.proBox.visible = !!nodeTotalPro;
    if (nodeTotalPro) {
      this.proBar.progress = nodeTotalPro.pro / nodeTotalPro.totalPro;
      this.proTF.text = `${nodeTotalPro.pro}/${nodeTotalPro.totalPro}`;
    }
  }

  private updateDailyReward(): void {
    const { daily, passed } = TowerModule.ins;
    this.rewardBtn.visible = daily.isUnlocked && !!(daily.preHighestLevelLo ?? passed);
    this.oldMaxLvTF.text = `${daily.preHighestLevelLo?.level ?? 0}层`;
  }

  private showButton(): void {
    const { nodeRewardLo, current } = TowerModule.ins;
    const isOverwhelming = TowerModule.ins.checkOverwhelmingly();
    this.startBtn.gray = !nodeRewardLo && !current;
    if (nodeRewardLo) this.startBtn.text = '开宝箱';
    else this.startBtn.text = isOverwhelming ? '快速战斗' : '挑战';
  }

  private showDifficulties(): void {
    const model = TowerModule.ins;
    const entries = model.diffLosSort.map((difficulty) => {
      const state = STATE_WORDS[model.isDiffState(difficulty.id)];
      return new CommonMenuData<Difficulty>(difficulty.name + (state ? `·${state}` : ''), difficulty, difficulty.id);
    });
    this.diffBtn.setMenu(entries, (entry) => this.chooseDifficulty(entry.data));
  }

  private chooseDifficulty(difficulty: Difficulty | undefined): void {
    const state = TowerModule.ins.isDiffState(difficulty?.id ?? 0);
    if (state === DiffState.LOCKED) App.tips.toast('通关上一难度后开启');
    if (state !== DiffState.WAITING || !TowerModule.ins.updateDiff()) this.showDifficulties();
  }

  private showResetTime(): void {
    this.costTimeTF.set(nextMidnight(), () => this.showResetTime());
  }

  @ClickInterval(CLICK_MS)
  private async climb(): Promise<void> {
    const { nodeRewardLo, current, isNeedSelectDiff } = TowerModule.ins;
    if (isNeedSelectDiff && !nodeRewardLo) this.diffBtn.showMenu();
    // A quick tap comes before the enemy's strength, which may spare the player the battle.
    else if (current && !nodeRewardLo) await MonsterLineups.ins.get(current.monsterId);
    if (this.isValid) TowerNetCmd.ins.climb();
  }
}
