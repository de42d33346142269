import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { MainUIMgr } from '#framework/MainUIMgr';
import { SdkFacade } from '#login/channel/SdkFacade';
import { isInReach } from '#main/guides/guideScreen';
import { MainScene } from '#main/scene/MainScene';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { MainBossAutoAttackAnim } from './boss/MainBossAutoAttackAnim';
import { MainBossEnterWin } from './boss/MainBossEnterWin';
import { isBossHiddenByTask, levelLimitText } from './mainLineRules';

const CHECK_MS = 1500;
/** A challenge that was sent without a line is never answered; after this long the next is tried. */
const UNANSWERED_MS = 10_000;

/** The auto challenge: while it is on, each boss is fought in the background as soon as its waves are cleared. */
@SingletonM
export class HangAutoBossMgr {
  declare static readonly ins: HangAutoBossMgr;

  auto = false;
  /** Set between two bosses of a series. If the series ends there, this shows what it has won, as no result will. */
  onSeriesCut: (() => void) | null = null;

  /** Whether the player gets to see the auto challenge at all. */
  isOffered(showTips = false): boolean {
    return (
      !SdkFacade.checkFlag(ChannelFlag.SH_ON) &&
      ConditionMgr.checkCondition(HangConfigValueLO.OPEN_AUTO_HANG_FIGHT, showTips)
    );
  }

  /** Whether it can be switched on: that takes the right to fight in the background, too. */
  checkOpen(showTips = false): boolean {
    const { OPEN_BACKEND_CHARGE: paid, OPEN_BACKEND_UNCHARGE: earned } = BattleConfigValueLO;
    return (
      this.isOffered(showTips) && (ConditionMgr.checkCondition(earned) || ConditionMgr.checkCondition(paid, showTips))
    );
  }

  /** True when the player's level is too low for the next boss. */
  checkLevelLimit(showToast = true): boolean {
    const limit = levelLimitText(HangModule.ins.showBlockLO());
    if (limit && showToast) App.tips.toast(limit);
    return limit !== '';
  }

  setAuto(isOn: boolean): void {
    this.auto = isOn && this.checkOpen() && !HangModule.ins.checkIsAllAttack();
    if (this.auto) this.AttackBoss();
    else this.stop();
    HangModule.ins.updateModel(HangMsg.ATTACK_END);
  }

  /** Waits for the next boss, beginning now. */
  AttackBoss(): void {
    this.resume();
    this.checkCanAttackHangBoss();
  }

  /** Pauses the auto challenge without switching it off. */
  clearTimer(): void {
    App.timer.clearAll(this);
  }

  resume(): void {
    this.clearTimer();
    if (this.auto) App.timer.loop(CHECK_MS, this, this.checkCanAttackHangBoss);
  }

  /** Whether the next boss may be fought. A level that is too low ends the auto challenge. */
  checkContinue(): boolean {
    if (HangModule.ins.checkIsAllAttack() || !this.checkOpen() || isBossHiddenByTask()) return false;
    if (!this.checkLevelLimit()) return true;
    if (this.auto) this.setAuto(false);
    return false;
  }

  private stop(): void {
    const { onSeriesCut } = this;
    this.onSeriesCut = null;
    this.clearTimer();
    if (!BattleRoomMgr.ins.isRunning(BattleType.HANG.name)) onSeriesCut?.();
  }

  private checkCanAttackHangBoss(): void {
    // The result of a running battle says how it goes on.
    if (BattleRoomMgr.ins.isRunning(BattleType.HANG.name)) this.clearTimer();
    else if (HangModule.ins.checkIsAllAttack()) this.setAuto(false);
    else if (this.auto && !MainBossEnterWin.showing() && HangBattleMgr.ins.checkAttack() && this.checkContinue()) {
      this.clearTimer();
      App.timer.once(UNANSWERED_MS, this, this.AttackBoss);
      HangNetCmd.ins.attack(true, () => this.setAuto(false));
      // The battle is fought out of sight: a player who looks at the idle battle is told.
      if (MainUIMgr.ins.isInMain() && isInReach(MainScene)) MainBossAutoAttackAnim.openUI();
    }
  }
}
