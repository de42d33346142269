import { ModulePart } from './ModulePart';

/** Base of a feature's model, which has the feature's state and announces its changes. */
export abstract class BaseModule extends ModulePart {
  /** True when the model has got its login data. */
  moduleInit = false;
  /** Models with a higher number are initialised earlier. */
  initPriority = 16;

  /** Gets the feature's part of the login data, or nothing if there is none. Also called after a reconnection. */
  // biome-ignore lint/suspicious/noExplicitAny: each feature has login data of its own
  onInit(_data?: any): void {}

  /** Called when all models have their login data. */
  onEnterGame(): void {}

  /** Not called by the game, as every login starts a fresh client. A model may call it itself to clear its data. */
  onExitGame(): void {}

  /** Called when the server's day has changed. */
  onZeroHour(): void {}

  /** Called after the server's daily reset at five o'clock, with its time: a page that was frozen hears of it late. */
  onInfoReset(_time: number): void {}
}
