import { type Achievers, FirstAchieveModel } from '#features/firstAchieve/FirstAchieveModel';
import { SingletonM } from '#framework/decorators';
import { MartialArtsNetCmd } from '../MartialArtsNetCmd';

/** Who was the first to raise a martial art. */
@SingletonM
export class MartialArtsFirstAchieveModel extends FirstAchieveModel {
  declare static readonly ins: MartialArtsFirstAchieveModel;

  override claim(achievementId: number): void {
    MartialArtsNetCmd.ins.drawAchievementReward(achievementId);
  }

  protected override fetchAchievers(baseId: number): Promise<Achievers | undefined> {
    return MartialArtsNetCmd.ins.getAchievementInfo(baseId);
  }
}
