import { BattleMsg } from '#battle/net/BattleMsg';
import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankingMsg } from '#features/ranking/RankingMsg';
import { RankType } from '#features/ranking/RankType';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { lateModel } from '#model/lateModel';
import { PlayerModule } from '#model/player/PlayerModule';
import { BossSettingLO } from '#tables/famousBoss/BossSettingLO';
import { FamousConfigSettingLO as Value } from '#tables/famousBoss/FamousConfigSettingLO';
import { closeWindows } from '#ui/layers/closeWindows';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { FamousBossBattleScene } from '../battle/FamousBossBattleScene';
import { FamousBossModule } from '../FamousBossModule';
import { FamousBossMsg } from '../FamousBossMsg';
import { FamousBossNetCmd } from '../FamousBossNetCmd';
import { percentText } from '../percentText';
import { AuctionPreviewWin } from './AuctionPreviewWin';
import { FamousBossResurrectWin } from './FamousBossResurrectWin';
import { FamousBossSceneH } from './FamousBossScene.h';

declare module '#model/openView' {
  interface Views {
    FamousBossScene: typeof FamousBossScene;
  }
}

const ROOM = BattleType.FAMOUS_BOSS_PVE.name;
const SHOWN_RECORDS = 15;
const RANKINGS = [RankType.FAMOUS_BOSS_PERSONAL, RankType.FAMOUS_BOSS_CORPS];

/** What stands over the battle against the world boss. Leaving it leaves the battle running. */
@component('FamousBossScene')
export class FamousBossScene extends FamousBossSceneH {
  override SOUND = 'battle_3';
  private isAlone = false;

  /** The way into the event. A challenge is spent only by a player who isn't in the battle yet. */
  static override openUI(): void {
    const { ins } = FamousBossModule;
    if (!ins.checkMainOpen()) return;
    if (FamousBossBattleScene.current) {
      FamousBossScene.openUIVIew();
      return;
    }
    if (!ins.canAttack()) return;
    App.tips.mapOpen();
    const part = () => App.tips.mapClose();
    if (!FamousBossNetCmd.ins.attackBoss(part)) part();
  }

  /** The server has let the player into the battle. */
  static openUIVIew(): void {
    closeWindows();
    App.gui.openUI(FamousBossScene, LayerType.UI, false, false);
  }

  /** The event is over. A player who looks on is told so before leaving. */
  static endEvent(): void {
    const leave = () => {
      FamousBossScene.closeUI();
      BattleRoomMgr.ins.clearRoom(ROOM);
    };
    if (!FamousBossScene.showing()) {
      leave();
      return;
    }
    FamousBossBattleScene.current?.endBattle();
    ConfirmWin.ask({
      text: '活动已结束',
      sureLabel: '返回',
      hasCancel: false,
      onSure: leave,
      onCancel: leave,
      leavingCancels: true,
    });
  }

  override regView(): void {
    const { ins } = FamousBossModule;
    this.regViewFun(ins, FamousBossMsg.OnFamousBossRecordChange, this.draw);
    this.regViewFun(ins, FamousBossMsg.OnFamousBossRankChange, askForRanks);
    this.regViewFun(ins, FamousBossMsg.OnFamousRoleDead, this.onDead);
    this.regViewFun(ins, FamousBossMsg.OnFamousRoleRevive, this.drawRevival);
    this.regViewFun(RankingModule.ins, RankingMsg.UPDATE_RANKING_LIST, this.drawRank);
    this.regViewFun(BattleRoomMgr.ins, [BattleMsg.FINISH, BattleRoomMgr.BACK_OUT], this.comeBack);
    // A scene or a fight above may have ended while the screen slept.
    this.regViewFun(WindowMgr.ins, WindowMgr.TOP_CHANGED, this.comeBack);
    followReconnection(this, () => void FamousBossNetCmd.ins.enter());
  }

  override onShow(): void {
    App.tips.mapClose();
    this.addClick(this.quitBtn, this.closeSelf);
    this.addClick(this.lineupBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_MAIN_DEPLOY));
    this.addClick(this.resurrectBtn, this.revive);
    this.addClick(this.selectBtn, () => this.setAlone(!this.isAlone));
    this.addClick(this.auctionPreviewBtn, () => AuctionPreviewWin.openUI());
    this.personalView.titleTF.text = '个人榜';
    this.guildView.titleTF.text = '帮派榜';
    this.gatherView.setKind(UiId.FAMOUS_BOSS);
    this.comeBack();
    this.setAlone(false);
    const delay = (Value.AUCTION_DELAY_TIME_MINUTE ?? 0) * DateUtil.ONE_MINUE;
    this.timeTF.set(FamousBossModule.ins.schedule.endTime + delay);
    this.timer.frameLoop(2, this, this.drawHp);
    this.drawHp();
    this.draw();
    void FamousBossNetCmd.ins.enter();
  }

  /** Below another scene the battle goes on unseen, as a map would let it show through. */
  override onVisible(isVisible: boolean): void {
    if (isVisible) this.comeBack();
    else BattleRoomMgr.ins.hide(ROOM);
  }

  override onHide(): void {
    FamousBossResurrectWin.closeUI();
    BattleRoomMgr.ins.hide(ROOM);
  }

  /** Another fight may have begun in a window over this scene. The battle is seen again when that has left the screen. */
  private comeBack(): void {
    const isFree = !BattleRoomMgr.ins.isFighting && WindowMgr.frontLayer === LayerType.UI;
    const isAwake = !lateModel('PowerSavingMgr')?.isShowing;
    if (this.visible && isFree && isAwake) BattleRoomMgr.ins.show(ROOM);
  }

  private draw(): void {
    const { enterVo, score, schedule } = FamousBossModule.ins;
    const boss = BossSettingLO.get(enterVo?.appearenceId ?? 0);
    this.bossNameTF.text = boss?.name ?? '';
    this.bossLvTF.text = boss ? `Lv.${boss.level}` : '';
    this.rateTF.text = schedule.scoreRate > 1 ? `此刻积分×${schedule.scoreRate}` : '';
    this.messagePanel.visible = !!enterVo;
    this.messagePanel.array = enterVo?.historyVoQueue.slice(-SHOWN_RECORDS) ?? [];
    this.messagePanel.scrollToBottom(0.3);
    this.myRankValueTF.text = StringUtil.num2Wan(score);
    this.drawRank();
    this.drawRevival();
  }

  private drawRank(): void {
    const rank = RankingModule.ins.getAskerInfo(RankType.FAMOUS_BOSS_PERSONAL)?.rank;
    this.myRankTF.text = rank ? `${rank}` : '未上榜';
  }

  private drawHp(): void {
    const { current } = FamousBossBattleScene;
    const { currentHP = 0, totalHp = 1 } = current?.bossData ?? {};
    const share = current ? currentHP / totalHp : 1;
    this.progress.progress = share;
    this.hpTF.text = percentText(share);
    this.showTriumph(!!current?.isBossBeaten);
  }

  private showTriumph(isBeaten: boolean): void {
    const { triumphTF } = this;
    const text = isBeaten ? '天魔伏诛' : '';
    if (triumphTF.text === text) return;
    triumphTF.text = text;
    App.Tween.to(triumphTF.node.scaleXY(2.4, 2.4), { scaleX: 1, scaleY: 1 }, 250, 'quadIn');
    this.drawRevival();
    if (isBeaten) FamousBossResurrectWin.closeUI();
  }

  private drawRevival(): void {
    const time = FamousBossModule.ins.reviveTime;
    this.resurrectBtn.visible = time > TimerMgr.time;
    this.resurrectTimeTF.set(time, () => this.drawRevival());
  }

  private onDead(): void {
    this.drawRevival();
    if (this.resurrectBtn.visible) FamousBossResurrectWin.openUI();
  }

  private revive(): void {
    this.drawRevival();
    FamousBossResurrectWin.openUI();
  }

  private setAlone(isAlone: boolean): void {
    this.isAlone = this.selectImg.visible = isAlone;
    const { current } = FamousBossBattleScene;
    if (current) current.showAlone(isAlone ? PlayerModule.ins.id : null);
    else App.log.error('FamousBossBattleScene is null');
  }
}

function askForRanks(): void {
  for (const type of RANKINGS) RankingModule.ins.getRanking(type, 1);
}
