import type { Component } from '#engine/scene/Component';

// biome-ignore lint/suspicious/noExplicitAny: each view names its own parameters
export type PanelClass = (abstract new (...args: any[]) => Component) & { NX_FLAG?: string };

/** What the windows ask of upper layers. An empty slot means: nothing stands in the way. */
export class UIHooks {
  /** Whether the queue of reward windows lets this one go. The question may move the queue on. */
  static canHidePanel: ((cls: PanelClass) => boolean) | null = null;
  /** Hands a window to the queue of reward windows. */
  static openQueued: ((cls: PanelClass, args: unknown[]) => void) | null = null;
  /** Makes the hidden view of the task banners, once the screen is there. */
  static initBanner: (() => void) | null = null;

  static reset(): void {
    UIHooks.initBanner = null;
    UIHooks.canHidePanel = null;
    UIHooks.openQueued = null;
  }
}
