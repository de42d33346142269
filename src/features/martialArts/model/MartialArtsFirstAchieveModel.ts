import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { SingletonM } from '#framework/decorators';
import { type Achievers, FirstAchieveModel } from './FirstAchieveModel';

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
