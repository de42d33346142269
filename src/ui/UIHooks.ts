import type { Component } from '#engine/scene/Component';

// biome-ignore lint/suspicious/noExplicitAny: each view names its own parameters
export type PanelClass = (abstract new (...args: any[]) => Component) & { NX_FLAG?: string };

type CheckCondition = (conditionId: string | undefined, showTips: boolean) => boolean;

const isOpen: CheckCondition = () => true;

/** What the windows ask of upper layers. An empty slot means: nothing stands in the way. */
export class UIHooks {
  /** Whether a function may be used; with `showTips` the player is told what is missing. */
  static checkCondition = isOpen;
  /** Whether it is there to be seen. */
  static checkShowCondition = isOpen;
  /** Each tells whether something has the player's eyes, as a draw until it shows its result. */
  static readonly suspenses = new Set<() => boolean>();
  /** The running guide looks again for what it points at. */
  static checkGuide: (() => void) | null = null;
  /** Whether the queue of reward windows lets this one go. The question may move the queue on. */
  static canHidePanel: ((cls: PanelClass) => boolean) | null = null;
  /** Hands a window to the queue of reward windows. */
  static openQueued: ((cls: PanelClass, args: unknown[]) => void) | null = null;

  /** News that can wait comes later. */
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
