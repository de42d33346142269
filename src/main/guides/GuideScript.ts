import type { Listener } from '#framework/core/Listener';
import type { CBasePanel } from '#ui/base/CBasePanel';
import type { TabFrame } from '#ui/frames/TabFrame';
import { BaseGuide } from './BaseGuide';
import type { GuidePanel, GuideStepVo, GuideTarget, GuideTest } from './GuideStepVo';

/** When a step is done: once this panel is open, or one of these, or once the test holds. */
export type Until = GuidePanel | readonly GuidePanel[] | GuideTest;

type Tabbed = CBasePanel & { comView: TabFrame };
type Closable = CBasePanel & { getCloseBtn(): GuideTarget };

const isPanel = (until: Until): until is GuidePanel => 'NX_FLAG' in until;

/** Base of the guide scripts, with the steps that they have in common. Each method adds its steps and gives the last. */
export class GuideScript extends BaseGuide {
  /** The row's `param`, cut at its commas. */
  protected get params(): string[] {
    return this.guide?.param ? this.guide.param.split(',') : [];
  }

  /** Points at something in a panel. Without `until` the hand stays there until the task changes. */
  protected press<T extends CBasePanel>(
    panel: GuidePanel<T>,
    target: (panel: T) => GuideTarget,
    until?: Until,
  ): GuideStepVo {
    return this.addSub(null, until && this.testOf(until), panel, () => {
      const shown = this.getPanel(panel);
      return shown && target(shown);
    });
  }

  /** Points at a tab of the panel's frame until it is selected, or until `orUntil`. */
  protected tab(panel: GuidePanel<Tabbed>, uiId: string, orUntil: Until = []): GuideStepVo {
    const isSelected = this.holds(panel, ({ comView }) => comView.checkBtnByUIID(uiId));
    const isPast = this.testOf(orUntil);
    return this.press(
      panel,
      ({ comView }) => comView.getBtnByUIID(uiId),
      () => isSelected() || isPast(),
    );
  }

  /** Points at the panel's close button until it is closed, or until the panel shows what it should. */
  protected close(panel: GuidePanel<Closable>, until: Until = () => !this.checkOpen(panel)): GuideStepVo {
    return this.press(panel, (shown) => shown.getCloseBtn(), until);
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
    this.regViewFun(model, event, this.submitTask);
  }

  private testOf(until: Until): GuideTest {
    if (isPanel(until)) return () => this.checkOpen(until);
    return typeof until === 'function' ? until : () => this.checkOpenOrList(until);
  }
}
