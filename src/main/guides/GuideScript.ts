import { isLookedThrough } from '#engine/controls/Scroller';
import { ScrollView } from '#engine/controls/ScrollView';
import { type Node, toNode } from '#engine/scene/Node';
import type { Listener } from '#framework/core/Listener';
import { UiId } from '#framework/UiId';
import type { CBasePanel } from '#ui/base/CBasePanel';
import type { TabFrame } from '#ui/frames/TabFrame';
import { MainBottomAreaScene } from '../bottom/MainBottomAreaScene';
import { GameplayListScene } from '../hubs/GameplayListScene';
import { MainCultivateEnterScene } from '../hubs/MainCultivateEnterScene';
import type { MainMoreMenuView } from '../menus/MainMoreMenuView';
import type { MainSideMenuView } from '../menus/MainSideMenuView';
import { MainScene } from '../scene/MainScene';
import { BaseGuide } from './BaseGuide';
import type { GuidePanel, GuideStepVo, GuideTarget, GuideTest } from './GuideStepVo';
import { isInReach, wayHome } from './guideScreen';

/** When a step is done: once this panel is open, or one of these, or once the test holds. */
export type Until = GuidePanel | readonly GuidePanel[] | GuideTest;

/** How soon a hidden hand looks whether there is something to do again. */
const REST_MS = 1000;

type Tabbed = CBasePanel & { comView: TabFrame };
type Closable = CBasePanel & { getCloseBtn(): GuideTarget };

const isPanel = (until: Until): until is GuidePanel => 'NX_FLAG' in until;

/** Base of the guide scripts, with the steps that they have in common. Each method adds its steps and gives the last. */
export class GuideScript extends BaseGuide {
  /** The row's `param`, cut at its commas. */
  protected get params(): string[] {
    return this.guide?.param ? this.guide.param.split(',') : [];
  }

  /**
   * Whether the player has what the task needs. Until then no hand shows at any step: it would lead in a circle, or to a
   * button that does nothing.
   */
  protected canBeDone(): unknown {
    return true;
  }

  override addSub(...[show, end, panel, target, click]: Parameters<BaseGuide['addSub']>): GuideStepVo {
    const targetIfPossible = () => {
      const found = this.canBeDone() ? target() : undefined;
      // Whoever looks around in a list or on a map needs no hand in it.
      if (found && !isLookedThrough(toNode(found))) {
        bringIntoSight(toNode(found));
        return found;
      }
      // What is missing may come from anywhere: a battle, another player, or the time.
      this.timer.once(REST_MS, this, this.checkRun);
      return undefined;
    };
    return super.addSub(show, end, panel, targetIfPossible, click);
  }

  /** Points at something in a panel. Without `until` the hand stays there until the task changes. */
  protected press<T extends CBasePanel>(
    panel: GuidePanel<T>,
    target: (panel: T) => GuideTarget,
    until?: Until,
  ): GuideStepVo {
    const step = this.addSub(null, until && this.testOf(until), panel, () => {
      const shown = this.getPanel(panel);
      return shown && target(shown);
    });
    return step.index === 0 ? step.when(() => this.checkMainBottonBar()) : step;
  }

  /** Points at a tab of the panel's frame until it is selected, or until `orUntil`. */
  protected tab(panel: GuidePanel<Tabbed>, uiId: string, orUntil: Until = []): GuideStepVo {
    const isSelected = this.holds(panel, ({ comView }) => comView.checkBtnByUIID(uiId));
    const isPast = this.testOf(orUntil);
    return this.press(
      panel,
      ({ comView }) => {
        comView.getScrollViewByUIID(uiId);
        return comView.getBtnByUIID(uiId);
      },
      () => isSelected() || isPast(),
    );
  }

  /** Points at the panel's close button until it is closed, or until the panel shows what it should. */
  protected close(panel: GuidePanel<Closable>, until: Until = () => !this.checkOpen(panel)): GuideStepVo {
    const step = this.press(panel, (shown) => shown.getCloseBtn(), until);
    return step.index === 0 ? step.when(() => true) : step;
  }

  protected bar(uiId: string, until: Until): GuideStepVo {
    return this.press(MainBottomAreaScene, (bar) => bar.getComp(uiId), until);
  }

  /** The home button, until the main scene shows. */
  protected homeToMain(): GuideStepVo {
    return this.press(
      MainBottomAreaScene,
      () => this.getBackMainBtn(),
      () => this.isInMain(),
    );
  }

  /** The home button, until no entry of the bottom bar is selected. */
  protected homeToFree(): GuideStepVo {
    return this.press(
      MainBottomAreaScene,
      () => this.getBackMainBtn(),
      () => this.checkIsCanClickTask(),
    );
  }

  /** A button of the left menu. While its drawer is folded, what unfolds it. */
  protected side(uiId: string, until: Until): GuideStepVo {
    const target = (menu: MainSideMenuView) => menu.getBtn(uiId) ?? menu.getPickBtn();
    return this.press(MainScene, (scene) => target(scene.getLeftMenuView()), until);
  }

  /** A button of the more menu. While that is folded, what unfolds it. */
  protected more(uiId: string, until: Until): GuideStepVo {
    const target = (menu: MainMoreMenuView) => (menu.isShowMenu ? menu.getMenuBtn(uiId) : menu.getSwitchBtn());
    return this.press(MainScene, (scene) => target(scene.getMenuView()), until);
  }

  protected lottery(until: Until): GuideStepVo {
    return this.press(MainScene, (scene) => scene.getLotteryBtn(), until);
  }

  /** A building of the gameplay list. */
  protected play(uiId: string, until: Until): GuideStepVo {
    return this.press(GameplayListScene, (scene) => scene.getFunction(uiId), until);
  }

  /** An entrance of the cultivation hub. */
  protected cultivate(uiId: string, until: Until): GuideStepVo {
    return this.press(MainCultivateEnterScene, (scene) => scene.getGuideBtn(uiId), until);
  }

  protected taskBar(until?: Until): GuideStepVo {
    return this.press(MainBottomAreaScene, () => this.mainTaskView()?.getTaskBtn(), until);
  }

  /** Two steps, through the gameplay list, until one of the panels is open. */
  protected viaGameplayList(uiId: string, ...panels: GuidePanel[]): GuideStepVo {
    this.bar(UiId.GAMEPLAY_LIST, [GameplayListScene, ...panels]);
    return this.play(uiId, panels);
  }

  /** Three steps, home and through the cultivation hub, until one of the panels is open. */
  protected viaCultivation(uiId: string, ...panels: GuidePanel[]): GuideStepVo {
    const onTheWay = [MainCultivateEnterScene, ...panels];
    this.homeToMain().when(() => !this.checkOpenOrList(onTheWay));
    this.bar(UiId.CULTIVATE_ENTER, onTheWay);
    return this.cultivate(uiId, panels);
  }

  /** Closes the panels, the innermost first, and whatever else lies over the bar, goes home and ends on the task bar. */
  protected backToTaskBar(...panels: GuidePanel<Closable>[]): GuideStepVo {
    for (const panel of panels) this.close(panel);
    const isHome = () => this.checkIsCanClickTask() && isInReach(MainBottomAreaScene);
    const step = this.addSub(null, isHome, null, wayHome);
    if (step.index === 0) step.when(() => true);
    return this.taskBar();
  }

  /** A test of a panel's content; false while the panel is not open. */
  protected holds<T extends CBasePanel>(panel: GuidePanel<T>, test: (panel: T) => unknown): GuideTest {
    return () => {
      const shown = this.getPanel(panel);
      return !!shown && test(shown);
    };
  }

  /** In `registerEvent`: the task is done when the model announces this. */
  protected reportOn(model: Listener, event: string): void {
    this.reportsItself = true;
    this.regViewFun(model, event, this.submitTask);
  }

  private testOf(until: Until): GuideTest {
    if (isPanel(until)) return () => this.checkOpen(until);
    return typeof until === 'function' ? until : () => this.checkOpenOrList(until);
  }
}

/** What a player has scrolled away, or a panel's edge cuts off. */
function bringIntoSight(node: Node): void {
  for (let { parent } = node; parent; { parent } = parent) {
    const panel = parent.getComponent(ScrollView);
    if (panel && !panel.isScrolling) panel.scrollIntoView(node);
  }
}
