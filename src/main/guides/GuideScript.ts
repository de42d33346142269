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

/** When a step is done: when this panel is open, or one of these, or when the test is true. */
export type Until = GuidePanel | readonly GuidePanel[] | GuideTest;

/** A hidden hand checks at this interval whether it has something to show. */
const REST_MS = 1000;

type Tabbed = CBasePanel & { comView: TabFrame };
type Closable = CBasePanel & { getCloseBtn(): GuideTarget };

const isPanel = (until: Until): until is GuidePanel => 'NX_FLAG' in until;

/** Base of the guide scripts, with the steps that they share. Each method adds its steps and returns the last one. */
export class GuideScript extends BaseGuide {
  /** The `param` of the guide's row, split at its commas. */
  protected get params(): string[] {
    return this.guide?.param ? this.guide.param.split(',') : [];
  }

  /**
   * Whether the player has what the task needs. Until then the hand is hidden at every step, as it would lead to a
   * button that does nothing, or in a circle.
   */
  protected canBeDone(): unknown {
    return true;
  }

  override addSub(...[show, end, panel, target, click]: Parameters<BaseGuide['addSub']>): GuideStepVo {
    const targetIfPossible = () => {
      const found = this.canBeDone() ? target() : undefined;
      // The hand stays away while the player browses a list or a map.
      if (found && !isLookedThrough(toNode(found))) {
        bringIntoSight(toNode(found));
        return found;
      }
      // Checked again after a while, as what is missing may come without an event: from a battle, another player, or in
      // time.
      this.timer.once(REST_MS, this, this.checkRun);
      return undefined;
    };
    return super.addSub(show, end, panel, targetIfPossible, click);
  }

  /** Points at something in a panel. Without `until` the hand stays until the task changes. */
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

  /** Points at a tab of the panel, until it is selected or `orUntil` is met. */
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

  /** Points at the panel's close button, until the panel is closed or `until` is met. */
  protected close(panel: GuidePanel<Closable>, until: Until = () => !this.checkOpen(panel)): GuideStepVo {
    const step = this.press(panel, (shown) => shown.getCloseBtn(), until);
    return step.index === 0 ? step.when(() => true) : step;
  }

  protected bar(uiId: string, until: Until): GuideStepVo {
    return this.press(MainBottomAreaScene, (bar) => bar.getComp(uiId), until);
  }

  /** Points at the home button, until the main scene is shown. */
  protected homeToMain(): GuideStepVo {
    return this.press(
      MainBottomAreaScene,
      () => this.getBackMainBtn(),
      () => this.isInMain(),
    );
  }

  /** Points at the home button, until no entry of the bottom bar is selected. */
  protected homeToFree(): GuideStepVo {
    return this.press(
      MainBottomAreaScene,
      () => this.getBackMainBtn(),
      () => this.checkIsCanClickTask(),
    );
  }

  /** Points at a button of the left menu, or while its drawer is folded, at the button that unfolds it. */
  protected side(uiId: string, until: Until): GuideStepVo {
    const target = (menu: MainSideMenuView) => menu.getBtn(uiId) ?? menu.getPickBtn();
    return this.press(MainScene, (scene) => target(scene.getLeftMenuView()), until);
  }

  /** Points at a button of the more menu, or while that is folded, at the button that unfolds it. */
  protected more(uiId: string, until: Until): GuideStepVo {
    const target = (menu: MainMoreMenuView) => (menu.isShowMenu ? menu.getMenuBtn(uiId) : menu.getSwitchBtn());
    return this.press(MainScene, (scene) => target(scene.getMenuView()), until);
  }

  protected lottery(until: Until): GuideStepVo {
    return this.press(MainScene, (scene) => scene.getLotteryBtn(), until);
  }

  /** Points at a building of the gameplay list. */
  protected play(uiId: string, until: Until): GuideStepVo {
    return this.press(GameplayListScene, (scene) => scene.getFunction(uiId), until);
  }

  /** Points at an entrance of the cultivation hub. */
  protected cultivate(uiId: string, until: Until): GuideStepVo {
    return this.press(MainCultivateEnterScene, (scene) => scene.getGuideBtn(uiId), until);
  }

  protected taskBar(until?: Until): GuideStepVo {
    return this.press(MainBottomAreaScene, () => this.mainTaskView()?.getTaskBtn(), until);
  }

  /** Leads through the gameplay list in two steps, until one of the panels is open. */
  protected viaGameplayList(uiId: string, ...panels: GuidePanel[]): GuideStepVo {
    this.bar(UiId.GAMEPLAY_LIST, [GameplayListScene, ...panels]);
    return this.play(uiId, panels);
  }

  /** Leads home and through the cultivation hub in three steps, until one of the panels is open. */
  protected viaCultivation(uiId: string, ...panels: GuidePanel[]): GuideStepVo {
    const onTheWay = [MainCultivateEnterScene, ...panels];
    this.homeToMain().when(() => !this.checkOpenOrList(onTheWay));
    this.bar(UiId.CULTIVATE_ENTER, onTheWay);
    return this.cultivate(uiId, panels);
  }

  /** Closes the panels from the innermost on, and all else over the bottom bar, then leads home to the task bar. */
  protected backToTaskBar(...panels: GuidePanel<Closable>[]): GuideStepVo {
    for (const panel of panels) this.close(panel);
    const isHome = () => this.checkIsCanClickTask() && isInReach(MainBottomAreaScene);
    const step = this.addSub(null, isHome, null, wayHome);
    if (step.index === 0) step.when(() => true);
    return this.taskBar();
  }

  /** A test of what an open panel shows. It is false while the panel is closed. */
  protected holds<T extends CBasePanel>(panel: GuidePanel<T>, test: (panel: T) => unknown): GuideTest {
    return () => {
      const shown = this.getPanel(panel);
      return !!shown && test(shown);
    };
  }

  /** For `registerEvent`: reports the task as done when the model announces this event. */
  protected reportOn(model: Listener, event: string): void {
    this.reportsItself = true;
    this.regViewFun(model, event, this.submitTask);
  }

  private testOf(until: Until): GuideTest {
    if (isPanel(until)) return () => this.checkOpen(until);
    return typeof until === 'function' ? until : () => this.checkOpenOrList(until);
  }
}

/** Scrolls to a node that the player has scrolled away, or that the panel's edge cuts off. */
function bringIntoSight(node: Node): void {
  for (let { parent } = node; parent; { parent } = parent) {
    const panel = parent.getComponent(ScrollView);
    if (panel && !panel.isScrolling) panel.scrollIntoView(node);
  }
}
