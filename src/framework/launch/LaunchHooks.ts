import type { Node } from '#engine/scene/Node';
import type { LayerMgr } from '#ui/layers/LayerMgr';
import type { Tips } from '../Tips';

/**
 * What upper layers take part in while the client starts. Their contributions fill the slots before the
 * launch begins; an empty slot means that the layer is not there.
 */
export class LaunchHooks {
  /** Tells the analytics how far the loading has come. */
  static loadingPush: ((step: string) => void) | null = null;
  /** Gives the analytics its address and its signing constant. */
  static setAnalytics: ((address: string | undefined, sign: string | undefined) => void) | null = null;
  /** The channel is known: its platform can be set up. */
  static initChannel: (() => void) | null = null;
  /** Shows what the player sees while everything loads. */
  static openSplash: (() => void) | null = null;
  /** Makes the layers of the screen on the node given. */
  static createGui: ((guiRoot: Node) => LayerMgr) | null = null;
  static createTips: (() => Tips) | null = null;
  /** Brings the native app up to date; settles when there is nothing more to update. */
  static updateApp: (() => Promise<void>) | null = null;
  /** Everything is ready: the login begins. */
  static startLogin: (() => void) | null = null;

  /** Music is large and nobody waits for it: it loads when this has settled. */
  static beforeMusic: (() => Promise<unknown>) | null = null;

  /** While a scene covers the game that is being built: settles when the game can be seen. */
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
