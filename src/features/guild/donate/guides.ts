import { UiId } from '#framework/UiId';
import { CorpsDonateSettingLO } from '#tables/guild/CorpsDonateSettingLO';
import { CorpsModule } from '../CorpsModule';
import { GuildGuide } from '../guides';
import { CorpsHallWin } from '../hall/CorpsHallWin';
import { CorpsDonateWin } from './CorpsDonateWin';

/** To the button that gives something to the guild. */
export class CorpsDonateGuide extends GuildGuide {
  protected override canBeDone(): unknown {
    // The gift that the window chooses at first.
    const gift = CorpsDonateSettingLO.getAll().find(({ id }) => CorpsModule.ins.isCanDonate(id));
    return super.canBeDone() && gift?.costItems?.isEnough();
  }

  override addStepRun(): void {
    this.building(UiId.CORPS_HALL, CorpsHallWin, CorpsDonateWin);
    this.press(CorpsHallWin, (hall) => hall.getInfoBtn(), CorpsDonateWin);
    this.press(CorpsDonateWin, (window) => window.getDonateBtn());
  }
}
