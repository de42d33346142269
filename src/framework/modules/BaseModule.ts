import { ModulePart } from './ModulePart';

/** Base of a feature's model: it owns the feature's state and announces its changes. */
export abstract class BaseModule extends ModulePart {
  /** True once the login data has been handed over. */
  moduleInit = false;
  /** Higher is initialised earlier. */
  initPriority = 16;

  /** Gets the feature's part of the login data, nothing when there is none. Runs again after a reconnection. */
  // biome-ignore lint/suspicious/noExplicitAny: each feature has login data of its own
  onInit(_data?: any): void {}

  /** All models have their login data. */
  onEnterGame(): void {}

  /** Nobody calls it: every login begins with a fresh client. A model may use it to forget its data. */
  onExitGame(): void {}

  /** The server's day has changed. */
  onZeroHour(): void {}

  /** The server's daily reset at five o'clock. */
  onInfoReset(): void {}
}
