import type { NodeLike } from '#engine/scene/Component';
import type { TableRow } from '#tables/core/TableRow';
import type { GuideTalkSettingLO } from '#tables/guides/GuideTalkSettingLO';
import type { CBasePanel } from '#ui/base/CBasePanel';
import type { PanelClass } from '#ui/UIHooks';

/** The class of a scene or window. */
export type GuidePanel<T extends CBasePanel = CBasePanel> = PanelClass & (abstract new () => T);
export type GuideTest = () => unknown;
/** What the hand points at. Nothing hides the hand. */
export type GuideTarget = NodeLike | null | undefined;

/** One step of a guide. Steps are pooled. */
export class GuideStepVo {
  /** Whether the step applies. Without this, it applies when the step before is done. */
  showFun: GuideTest | undefined;
  /** Whether the step is done. Without this, it never is. */
  endFun: GuideTest | undefined;
  showDisfun: (() => GuideTarget) | undefined;
  /** Runs in place of the press, when the hand presses by itself. */
  clickFun: (() => void) | undefined;
  autoClick = false;
  /** The panel with the target. Without it the hand is shown over everything, even in a battle. */
  win: GuidePanel | undefined;
  isStrength = false;
  isDark = false;
  index = -1;
  talkLO: TableRow<typeof GuideTalkSettingLO> | undefined;

  /** Sets the test of whether the step applies. */
  when(test: GuideTest): this {
    this.showFun = test;
    return this;
  }

  disposeObj(): void {
    this.showFun = this.endFun = this.showDisfun = this.clickFun = this.win = this.talkLO = undefined;
    this.index = -1;
    this.autoClick = false;
  }
}
