import { MainBottomAreaScene } from '../bottom/MainBottomAreaScene';
import { MainScene } from '../scene/MainScene';
import { MissionWin } from '../tasks/mission/view/MissionWin';
import { BoundaryModule } from '../tasks/realm/BoundaryModule';
import { BoundaryWin } from '../tasks/realm/view/BoundaryWin';
import { GuideScript } from './GuideScript';

/** Points at the task bar while the player stands on the bare main screen. */
export class ClickTaskGuide extends GuideScript {
  override addStepRun(): void {
    this.taskBar().when(() => this.checkIsCanClickTask());
  }
}

/** From any hub back to the task bar. */
export class MainBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar();
  }
}

export class MissionTaskGuide extends GuideScript {
  override addStepRun(): void {
    this.press(MainBottomAreaScene, () => this.getPanel(MainScene)?.getTargetSystemView(), MissionWin);
  }
}

export class BoundaryBreakGuide extends GuideScript {
  override addStepRun(): void {
    this.homeToMain();
    this.press(MainScene, (scene) => scene.getTaskBar().getBoundaryBtn(), BoundaryWin);
    this.press(
      BoundaryWin,
      (win) => win.getBreakBtn(),
      () => BoundaryModule.ins.canPromote(),
    );
  }
}

/** The realm's window lies over the main screen: there is no way home to show. */
export class BoundaryBreakBackGuide extends GuideScript {
  override addStepRun(): void {
    this.close(BoundaryWin);
    this.taskBar();
  }
}
