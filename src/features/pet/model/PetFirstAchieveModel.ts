import { type Achievers, FirstAchieveModel } from '#features/firstAchieve/FirstAchieveModel';
import { SingletonM } from '#framework/decorators';
import { PetNetCmd } from '../PetNetCmd';

/** Who was the first to raise a companion. */
@SingletonM
export class PetFirstAchieveModel extends FirstAchieveModel {
  declare static readonly ins: PetFirstAchieveModel;

  override claim(achievementId: number): void {
    PetNetCmd.ins.drawAchievementReward(achievementId);
  }

  protected override fetchAchievers(baseId: number): Promise<Achievers | undefined> {
    return PetNetCmd.ins.getAchievementInfo(baseId);
  }
}
