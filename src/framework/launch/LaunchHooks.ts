import type { Node } from '#engine/scene/Node';
import type { LayerMgr } from '#ui/layers/LayerMgr';
import type { Tips } from '../Tips';

/**
 * Functions of upper layers that run while the client starts. Their contributions fill the slots before the launch. An
 * empty slot means that the layer isn't loaded.
 */
export class LaunchHooks {
  /** Reports to the analytics how far the loading has come. */
  static loadingPush: ((step: string) => void) | null = null;
  /** Sets the address of the analytics and the secret that signs reports. */
  static setAnalytics: ((address: string | undefined, sign: string | undefined) => void) | null = null;
  /** Called when the channel is known, to set up its platform. */
  static initChannel: (() => void) | null = null;
  /** Opens the view that the player sees while everything loads. */
  static openSplash: (() => void) | null = null;
  /** Creates the layers of the screen below this node. */
  static createGui: ((guiRoot: Node) => LayerMgr) | null = null;
  static createTips: (() => Tips) | null = null;
  /** Updates the native app. Settles when there is nothing left to update. */
  static updateApp: (() => Promise<void>) | null = null;
  /** Called when everything is ready. */
  static startLogin: (() => void) | null = null;

  /** Music is loaded when this has settled, as it is large and nothing depends on it. */
  static beforeMusic: (() => Promise<unknown>) | null = null;

  /** Settles when no scene covers the game any more; null if none covers it. */
  static untilUncovered: (() => Promise<unknown> | null) | null = null;

  static reset(): void {
    LaunchHooks.untilUncovered = null;
    LaunchHooks.beforeMusic = null;
    LaunchHooks.createGui = null;
    LaunchHooks.createTips = null;
    LaunchHooks.loadingPush = null;
    LaunchHooks.setAnalytics = null;
    LaunchHooks.initChannel = null;
    LaunchHooks.openSplash = null;
    LaunchHooks.updateApp = null;
    LaunchHooks.startLogin = null;
  }
}
