import { TaskWindowGuide } from '#main/guides/taskGuides';
import { PetDungeonValueConfigLO } from '#tables/petDungeon/PetDungeonValueConfigLO';

/** Leads to the button that begins a run, while the player can pay for one. */
export class PetDungeonStartGuide extends TaskWindowGuide {
  protected override canBeDone(): unknown {
    return PetDungeonValueConfigLO.ENTRY_COST?.isEnough() ?? true;
  }
}
