import { TeamCreateNameWin } from '#features/team/view/TeamCreateNameWin';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { JiangHuOrderAssistWin } from './view/JiangHuOrderAssistWin';
import { JiangHuOrderMainView } from './view/JiangHuOrderMainView';
import { JiangHuTeamScene } from './view/JiangHuTeamScene';

abstract class JiangHuGuide extends GuideScript {
  protected toTeamScene(): void {
    this.homeToMain().when(() => !this.checkOpenOrList([JiangHuOrderMainView, JiangHuTeamScene]));
    this.side(UiId.JIANGHU_ORDER, [JiangHuOrderMainView, JiangHuTeamScene]);
    this.press(JiangHuOrderMainView, (board) => board.getGoBtn(), JiangHuTeamScene);
  }
}

/** Hires a mirror. */
export class JiangHuOrderAssistGuide extends JiangHuGuide {
  override addStepRun(): void {
    this.toTeamScene();
    this.press(JiangHuTeamScene, (scene) => scene.getAssistBtn(), JiangHuOrderAssistWin);
    this.press(JiangHuOrderAssistWin, (win) => win.getFirstEmployBtn());
  }
}

export class JiangHuOrderAttackGuide extends JiangHuGuide {
  override addStepRun(): void {
    this.toTeamScene();
    this.press(JiangHuTeamScene, (scene) => scene.getAttackBtn());
  }
}

export class JiangHuOrderCreateTeamGuide extends JiangHuGuide {
  override addStepRun(): void {
    this.toTeamScene();
    this.press(JiangHuTeamScene, (scene) => scene.getCreateTeamBtn(), TeamCreateNameWin);
    this.press(TeamCreateNameWin, (win) => win.getSureBtn());
  }
}
