import type { Button } from '#engine/controls/Button';
import { LotteryEnterScene } from '#features/lottery/recruit/hub/LotteryEnterScene';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import type { GuidePanel } from '#main/guides/GuideStepVo';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { DartsMainScene } from './DartsMainScene';
import { DartsModule } from './DartsModule';
import { DartsAssemblyView } from './deploy/DartsAssemblyView';
import { DartsPresetWin } from './deploy/DartsPresetWin';
import { DartsDetailWin } from './detail/DartsDetailWin';
import { DartsSkillTipWin } from './detail/DartsSkillTipWin';
import { DartsLotteryRateWin } from './lottery/DartsLotteryRateWin';
import { DartsLotteryView } from './lottery/DartsLotteryView';
import { DartsSeikoView } from './seiko/DartsSeikoView';

/** To the draw of hidden weapons. */
export class DartsLotteryGuide extends GuideScript {
  override addStepRun(): void {
    this.homeToFree();
    this.lottery(LotteryEnterScene);
    this.tab(LotteryEnterScene, UiId.WEAPON_LOTTERY);
    this.press(LotteryEnterScene, (hub) => hub.selectedView(DartsLotteryView)?.getBtnGuide());
  }
}

/** To a button of the tab where hidden weapons are levelled. */
class SeikoGuide extends GuideScript {
  protected toButton(target: (tab: DartsSeikoView) => Button): void {
    this.viaCultivation(UiId.WEAPON, DartsMainScene);
    this.tab(DartsMainScene, UiId.WEAPON_SEIKO);
    this.press(DartsMainScene, (scene) => {
      const tab = scene.selectedView(DartsSeikoView);
      return tab && target(tab);
    });
  }
}

/** Levels a hidden weapon. */
export class DartsRefineGuide extends SeikoGuide {
  protected override canBeDone(): unknown {
    return DartsModule.ins.canUpgradeAny();
  }

  override addStepRun(): void {
    this.toButton((tab) => tab.getUpgradeBtn());
  }
}

/** Puts a hidden weapon into a slot. */
export class DartsWearGuide extends SeikoGuide {
  protected override canBeDone(): unknown {
    return DartsModule.ins.weapons.some(({ code }) => !DartsModule.ins.IsInDeploy(code));
  }

  override addStepRun(): void {
    this.toButton((tab) => tab.getDeployGuide());
  }
}

/** One step that leads to a window. The task is done when that opens, in whatever way. */
abstract class TipGuide extends GuideScript {
  protected abstract readonly window: GuidePanel;
  /** No other view reports this task as done. */
  override reportsItself = true;

  override registerEvent(): void {
    this.regViewFun(WindowMgr.ins, WindowMgr.OPEN_DIALOG, this.reportWhenOpen);
  }

  private reportWhenOpen(): void {
    if (this.checkOpen(this.window)) this.submitTask();
  }
}

/** Once a weapon has been drawn: to the rates of the draw. */
export class DartsLotteryBackGuide extends TipGuide {
  protected readonly window = DartsLotteryRateWin;

  override addStepRun(): void {
    const odds = (hub: LotteryEnterScene) => (hub.isDrawing ? null : hub.selectedView(DartsLotteryView)?.getTipGuide());
    this.homeToFree().when(() => !this.checkOpen(LotteryEnterScene));
    this.lottery(LotteryEnterScene);
    this.tab(LotteryEnterScene, UiId.WEAPON_LOTTERY);
    this.press(LotteryEnterScene, odds, this.window);
  }
}

/** Once a weapon has been levelled: to what its skill does. */
export class DartsRefineBackGuide extends TipGuide {
  protected readonly window = DartsSkillTipWin;

  override addStepRun(): void {
    this.press(DartsDetailWin, (win) => win.getSkillGuide(), this.window).when(() => true);
  }
}

/** Once a weapon is worn: to the window that chooses when each is thrown. */
export class DartsWearBackGuide extends TipGuide {
  protected readonly window = DartsPresetWin;

  override addStepRun(): void {
    this.press(DartsMainScene, (scene) => scene.selectedView(DartsAssemblyView)?.getPresetGuide(), this.window).when(
      () => true,
    );
  }
}
