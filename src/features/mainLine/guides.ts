import { BattleMsg } from '#battle/net/BattleMsg';
import { BattleType } from '#battle/sim/data/BattleType';
import type { BattleBtnBox } from '#battle/view/hud/controls/BattleBtnBox';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { MainScene } from '#main/scene/MainScene';
import { panelsOver, takesAllTouches } from '#main/scene/panelsOver';
import { MainBossEnterWin } from './boss/MainBossEnterWin';
import { VerntureWin } from './boss/VerntureWin';
import { HangSweepWin } from './income/HangSweepWin';
import { MainlinePassScene } from './stages/MainlinePassScene';
import { HangBossBtn } from './widgets/HangBossBtn';

/** Leads to the window of the next boss. */
abstract class BossWindowGuide extends GuideScript {
  protected toBossWindow(): void {
    const button = (scene: MainScene) => {
      const shown = scene.getWidget(HangBossBtn);
      const isCovered = scene.getMenuView().isShowMenu;
      return shown?.visible && !isCovered ? shown : null;
    };
    this.homeToMain();
    this.press(MainScene, button, MainBossEnterWin).when(() => this.isInMain());
  }
}

/** Challenges the next boss. */
export class HangBattleBossGuide extends BossWindowGuide {
  override addStepRun(): void {
    this.toBossWindow();
    this.press(MainBossEnterWin, (win) => win.battleBtn);
  }
}

/** Sweeps the main line. */
export class HangSweepGuide extends BossWindowGuide {
  override addStepRun(): void {
    this.toBossWindow();
    this.press(MainBossEnterWin, (win) => win.sweepBtn, HangSweepWin);
    this.press(HangSweepWin, (win) => win.sweepBtn);
  }
}

/** Challenges the next boss from the list of stages. */
export class VerntureGuide extends GuideScript {
  override addStepRun(): void {
    const onTheWay = [MainlinePassScene, VerntureWin];
    this.homeToMain().when(() => !this.checkOpenOrList(onTheWay));
    this.more(UiId.MAINLINE_PASS_ENTER, onTheWay);
    this.press(MainlinePassScene, (scene) => scene.getNextBtn(), VerntureWin);
    this.press(VerntureWin, (win) => win.attackBtn);
  }
}

/** Speeds up a battle. */
export class BattleAddSpeedGuide extends GuideScript {
  override addStepRun(): void {
    this.addSub(
      () => BattleRoomMgr.ins.isFighting,
      null,
      null,
      () => battleButtons()?.addSpeedBtn,
    );
  }

  override registerEvent(): void {
    this.reportOn(BattleRoomMgr.ins, BattleMsg.ADD_SPEED);
  }
}

/** Unleashes the anger against a boss of the main line, once it is full. */
export class BattleAngerGuide extends GuideScript {
  override addStepRun(): void {
    const isReady = () => {
      const anger = battleButtons()?.angerBox;
      const isBoss = BattleRoomMgr.ins.getCurrentScene()?.battleType === BattleType.HANG.name;
      return isBoss && anger?.visible && anger.checkOpen(false);
    };
    this.addSub(isReady, null, null, () => battleButtons()?.angerBox.angerBox);
  }

  override registerEvent(): void {
    this.reportOn(BattleRoomMgr.ins, BattleMsg.ANGER);
  }
}

/** The buttons of the battle on the screen, while they are seen and neither a result nor a window lies over them. */
function battleButtons(): BattleBtnBox | undefined {
  const room = BattleRoomMgr.ins.getCurrentScene();
  const hud = room?.active && !room.isFinished ? room.uiLayer : null;
  if (!hud?.visible || panelsOver(hud).some(takesAllTouches)) return undefined;
  return hud.bottomBtnBox.visible ? hud.bottomBtnBox : undefined;
}
