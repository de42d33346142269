import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { CorpsListWin } from './members/CorpsListWin';

/** To the button that applies to many guilds at once. */
export class CorpsOneKeyApplyGuide extends GuideScript {
  override addStepRun(): void {
    this.homeToFree();
    this.bar(UiId.CORPS, CorpsListWin);
    this.press(CorpsListWin, (window) => window.getApplyBtn());
  }
}
