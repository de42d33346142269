import { BattleMsg } from '#battle/net/BattleMsg';
import { BattleType } from '#battle/sim/data/BattleType';
import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { showEnemyFight } from '#battle/view/hud/preview/showEnemyFight';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { fundTabOf } from '#features/fund/fundTabOf';
import { MallScene } from '#features/mall/view/MallScene';
import { MartialArtsDeployMgr } from '#features/martialArts/deploy/MartialArtsDeployMgr';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ClickInterval } from '#framework/time/ClickInterval';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { DharmaValueConfigLO } from '#tables/bodhidharmaTrial/DharmaValueConfigLO';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { challengeNextWave } from '../challengeNextWave';
import { DharmaModule } from '../DharmaModule';
import { DharmaMsg } from '../DharmaMsg';
import { DharmaNetCmd } from '../DharmaNetCmd';
import { BodbidharmaTrailLineupScene } from '../lent/view/BodbidharmaTrailLineupScene';
import { BodbidHarmaTralAchWin } from './BodbidHarmaTralAchWin';
import { BodbidHarmaTralRankRewWin } from './BodbidHarmaTralRankRewWin';
import { BodhidharmaTrialReadySceneH } from './BodhidharmaTrialReadyScene.h';

const TYPE = BattleType.DHARMA.name;

/** The fund of the trial's waves, or the one that the trial shares with the endless trial. */
const fundTab = () => fundTabOf('DHARMA', UiId.FUND_TRAIN_TOWER);

/** The Bodhidharma trial: how far the player has come, who guards the next wave, and what it pays. */
@component('BodhidharmaTrialReadyScene')
export class BodhidharmaTrialReadyScene extends BodhidharmaTrialReadySceneH {
  private portrait: BossPortrait | undefined;
  /** The guard who is shown, so that a redraw doesn't have him appear anew. */
  private monsterId: number | undefined;

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
    this.portrait = new BossPortrait(this.enemyRoleBox);
    this.addClick(this.enterBtn, this.challenge);
    this.addClick(this.borrowBtn, () => BodbidharmaTrailLineupScene.openUI());
    this.addClick(this.lineupBtn, openLineup);
    this.addClick(this.mallBtn, () => MallScene.openUI(DharmaValueConfigLO.MALL_ID));
    this.addClick(this.fundBtn, () => MainUIMgr.ins.openFun(UiId.FUND, fundTab()));
    this.addClick(this.rankBtn, () => BodbidHarmaTralRankRewWin.openUI());
    this.addClick(this.rewBox, () => BodbidHarmaTralAchWin.openUI());
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override regView(): void {
    this.regViewFun(DharmaModule.ins, Object.values(DharmaMsg), this.redraw);
    this.regViewFun(BattleRoomMgr.ins, [BattleMsg.FINISH, BattleRoomMgr.BACK_OUT], this.redraw);
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, this.compareAgain);
  }

  override onShow(): void {
    BattleRoomMgr.ins.show(TYPE);
    this.titleView.setData(UiId.BODBIDHARMA_TRAIL);
    this.monsterId = undefined;
    this.playerModel.showRole(PlayerModule.ins.vo.role);
    this.redraw();
  }

  getBattleBtn(): Button {
    return this.enterBtn;
  }

  /** Leads to the rewards. */
  getRewardBtn(): Button {
    return this.rewBox;
  }

  private redraw(): void {
    const { wave, historyWave } = DharmaModule.ins;
    const nextWave = DharmaModule.ins.getNextWaveLo();
    const shownNext = DharmaModule.ins.getNextWaveLoShow();
    this.titleTF.text = nextWave ? `第${nextWave.id}波` : '全阵已破';
    this.curWaveTF.text = `当前：${wave}波`;
    this.historyWaveTF.text = `最佳：${historyWave}波`;
    this.enterBtn.text = BattleRoomMgr.ins.isRunning(TYPE) ? '返回战斗' : '挑战';
    this.fundBtn.visible = MainUIMgr.ins.checkFun(fundTab());
    this.nextTF.text = shownNext ? `第${shownNext.id}波:` : '';
    this.twoRewardBox.array = shownNext?.rewards?.list;
    this.showFirst();
    if (shownNext) void this.showGuard(shownNext.monsterId);
  }

  private showFirst(): void {
    const { firsts, shownFirst, wave } = DharmaModule.ins;
    const nextFirst = DharmaModule.ins.getNextFirstCondition();
    const reward = shownFirst?.passRewards?.item1st;
    this.oneRewardBox.visible = this.firstBox.visible = !!reward;
    if (!shownFirst || !reward) return;
    const state = firsts.stateOf(shownFirst);
    this.waveHtml.text = `首通<color=#ffe393>${shownFirst.id}波奖励</color>`;
    this.oneRewardBox.setData({ reward, state, onClaim: () => DharmaNetCmd.ins.drawWareReward() });
    this.nextRewTF.text = nextFirst ? `${nextFirst.id - wave}波后可领` : '';
  }

  /** The colour of the guard's strength tells how the player's compares. */
  private compareAgain(): void {
    this.monsterId = undefined;
    this.redraw();
  }

  private async showGuard(monsterId: number): Promise<void> {
    if (monsterId === this.monsterId) return;
    this.monsterId = monsterId;
    this.enemyBox.visible = false;
    const guard = await this.portrait?.showMonster(monsterId);
    if (!guard) return;
    this.enemyBox.visible = true;
    this.nameTF.text = guard.name;
    showEnemyFight(this.fightTF, guard.lineup);
  }

  @ClickInterval(1000)
  private challenge(): void {
    challengeNextWave();
  }
}

/** Opens the lineup whose slots could be filled better. */
function openLineup(): void {
  const deploy = MartialArtsDeployMgr.ins;
  const isForAssist = !deploy.mainDeployRed() && deploy.assistDeployRed();
  MainUIMgr.ins.openFun(isForAssist ? UiId.MARTIAL_ARTS_ASSIST_DEPLOY : UiId.MARTIAL_ARTS_MAIN_DEPLOY);
}
