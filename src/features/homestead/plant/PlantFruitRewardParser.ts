import { App } from '#framework/App';
import type { GainWay } from '#model/gainWay/GainWay';
import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import { PlantModule } from './PlantModule';
import { PlantSeedConfig } from './PlantSeedConfig';

/** Fruits of the field; their code is that of the seed. */
@rewardParser(RewardType.PLANT_FRUIT)
export class PlantFruitRewardParser extends KeptRewardParser<PlantSeedConfig> {
  protected override get keeper(): PlantModule {
    return PlantModule.ins;
  }

  override get lo(): PlantSeedConfig | undefined {
    const row = PlantSeedConfig.get(this.code);
    if (!row) App.tips.toast(`PlantSeedConfigLO表中找不到id为${this.code}`);
    return row;
  }

  override getShowImg(width = 0, height = 0): string {
    return this.icon(this.lo?.icon, width, height);
  }

  override getWays(): readonly GainWay[] {
    return [];
  }

  override getTotalNum(): number {
    return this.keeper.getFruitNum(this.code);
  }
}
