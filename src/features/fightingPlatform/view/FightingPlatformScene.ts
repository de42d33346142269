import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { FightingPlatformMsg } from '../FightingPlatformMsg';
import { GuessTab } from '../guess/GuessTab';
import { RaceTab } from '../race/RaceTab';
import { FightingPlatformMainView } from './FightingPlatformMainView';
import { RaceProgressView } from './RaceProgressView';

/** The contest: its front page, guesses, the player's own matches, and the brackets. */
@component('FightingPlatformScene')
export class FightingPlatformScene extends TabbedScene {
  override regView(): void {
    this.regViewFun(FightingPlatformModule.ins, FightingPlatformMsg.STEP, this.closeAtEnd);
  }

  override onShow(): void {
    this.addClick(this.comView.getCloseBtn(), this.closeSelf);
    this.comView.setData([
      new TabData(UiId.FIGHTING_PLATFORM_MAIN, FightingPlatformMainView),
      new TabData(UiId.FIGHTING_PLATFORM_GUESS, GuessTab),
      new TabData(UiId.FIGHTING_PLATFORM_RACE, RaceTab),
      new TabData(UiId.FIGHTING_PLATFORM_RACE_PROGRESS, RaceProgressView),
    ]);
    this.closeAtEnd();
  }

  private closeAtEnd(): void {
    if (!FightingPlatformModule.ins.isOpen) App.timer.callLater(this, this.closeSelf);
  }
}
