import { App } from '#framework/App';
import type { TableRow } from '#tables/core/TableRow';
import { PlantSeedConfigLO } from '#tables/home/PlantSeedConfigLO';
import type { GainWay } from '../../gainWay/GainWay';
import { lateModel } from '../../lateModel';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = TableRow<typeof PlantSeedConfigLO>;

/** Fruits of the homestead. */
@rewardParser(RewardType.PLANT_FRUIT)
export class PlantFruitRewardParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return lateModel('PlantModule');
  }

  override get lo(): Row | undefined {
    const row = PlantSeedConfigLO.get(this.code);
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
    return this.keeper?.getFruitNum(this.code) ?? 0;
  }
}
