import type { Component } from '#engine/scene/Component';

// biome-ignore lint/suspicious/noExplicitAny: each view names its own parameters
export type PanelClass = (abstract new (...args: any[]) => Component) & { NX_FLAG?: string };

type CheckCondition = (conditionId: string | undefined, showTips: boolean) => boolean;

const isOpen: CheckCondition = () => true;

/** Functions of upper layers that windows use. If a slot is empty, nothing stands in the way. */
export class UIHooks {
  /** Whether a function can be used. With `showTips` the player is told what is missing. */
  static checkCondition = isOpen;
  /** Whether a function is visible. */
  static checkShowCondition = isOpen;
  /** Each returns true while something else has the player's attention, such as a draw before its result. */
  static readonly suspenses = new Set<() => boolean>();
  /** Lets the running guide find its target again. */
  static checkGuide: (() => void) | null = null;
  /** Whether the queue of reward windows allows this window to close. The call itself may open the next one. */
  static canHidePanel: ((cls: PanelClass) => boolean) | null = null;
  /** Adds a window to the queue of reward windows. */
  static openQueued: ((cls: PanelClass, args: unknown[]) => void) | null = null;

  /** Whether news should wait, as something else has the player's attention. */
  static isInSuspense(): boolean {
    return [...UIHooks.suspenses].some((isOn) => isOn());
  }

  static reset(): void {
    UIHooks.checkCondition = UIHooks.checkShowCondition = isOpen;
    UIHooks.suspenses.clear();
    UIHooks.checkGuide = null;
    UIHooks.canHidePanel = null;
    UIHooks.openQueued = null;
  }
}
