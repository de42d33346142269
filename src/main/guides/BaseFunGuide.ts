import { Listener } from '#framework/core/Listener';
import { MainUIMgr } from '#framework/MainUIMgr';
import type { CBasePanel } from '#ui/base/CBasePanel';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { MainBottomAreaScene } from '../bottom/MainBottomAreaScene';
import { MainScene } from '../scene/MainScene';
import type { MainTaskBarView } from '../tasks/trunk/MainTaskBarView';
import type { GuidePanel, GuideTarget } from './GuideStepVo';
import { GuideTaskModel } from './GuideTaskModel';

/** Checks that every guide can make on the screen. Only a panel that is open and visible counts. */
export class BaseFunGuide extends Listener {
  /** True when the script itself hears from a model that its task is done. Then no view may end the task. */
  reportsItself = false;

  isInMain(): boolean {
    return MainUIMgr.ins.isInMain();
  }

  getPanel<T extends CBasePanel>(panel: GuidePanel<T>): T | null {
    return WindowMgr.getPopUp(panel);
  }

  checkOpen(panel: GuidePanel): boolean {
    return this.getPanel(panel) !== null;
  }

  checkOpenOrList(panels: readonly GuidePanel[]): boolean {
    return panels.some((panel) => this.checkOpen(panel));
  }

  checkMainBottonBar(): boolean {
    return this.checkOpen(MainBottomAreaScene);
  }

  /** Whether the main screen is shown with nothing over it. */
  checkIsCanClickTask(): boolean {
    const bar = this.getPanel(MainBottomAreaScene);
    return !!bar && !bar.getSelectBtn();
  }

  getBackMainBtn(): GuideTarget {
    return this.getPanel(MainBottomAreaScene)?.getHomeBtn();
  }

  mainTaskView(): MainTaskBarView | undefined {
    return this.getPanel(MainScene)?.getTaskBar();
  }

  /** Reports the guided task of the main line as done. */
  submitTask(): void {
    GuideTaskModel.ins.submitTask(this);
  }
}
