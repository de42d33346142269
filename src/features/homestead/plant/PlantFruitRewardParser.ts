import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import type { GainWay } from '#model/gainWay/GainWay';
import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import { PlantModule } from './PlantModule';
import { PlantSeedVoData } from './PlantSeedVoData';

/** Fruits of the field; their code is that of the seed. */
@rewardParser(RewardType.PLANT_FRUIT)
export class PlantFruitRewardParser extends KeptRewardParser<PlantSeedVoData> {
  protected override get keeper(): PlantModule {
    return PlantModule.ins;
  }

  override get lo(): PlantSeedVoData | undefined {
    const row = PlantSeedVoData.get(this.code);
    if (!row) App.tips.toast(`PlantSeedConfigLO表中找不到id为${this.code}`);
    return row;
  }

  override getShowImg(width = 0, height = 0): string {
    return this.icon(this.lo?.icon, width, height);
  }

  /** The fruit grows in the player's own field, mostly from a seed that is sold. */
  override getWays(): readonly GainWay[] {
    const field = PlantModule.ins.getBuild()?.baseId ?? '';
    const seedWays = this.lo?.costItems?.parser?.getWays() ?? [];
    return [
      ...seedWays.map(({ type }) => ({ type, actionName: '购买种子' })),
      { type: `${UiId.INSTALLATION},${field}`, actionName: '前往种植' },
    ];
  }

  override getTotalNum(): number {
    return this.keeper.getFruitNum(this.code);
  }
}
