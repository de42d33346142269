import { App } from './App';
import { RegGlobalM, SingletonCLS } from './decorators';

/** Opens the functions of the game by their UI id. The main scene's layer provides the class that does it. */
@RegGlobalM('MainUIMgr')
@SingletonCLS
export abstract class MainUIMgr {
  /** Set before the first read of `ins`. */
  static CLS: (new () => MainUIMgr) | undefined;
  declare static readonly ins: MainUIMgr;

  /** True while a window is open, although the name says the opposite. */
  static isPopUpClear(): boolean {
    return App.gui.hasOpenUI();
  }

  /** Opens the function if its conditions are met. */
  abstract openFun(uiId: string, args?: unknown): void;

  abstract checkFun(uiId: string, showTips?: boolean): boolean;

  /** Whether the main scene is visible and no battle runs. */
  abstract isInMain(): boolean;

  abstract closeAllWinReturnToMainScene(): void;
}
