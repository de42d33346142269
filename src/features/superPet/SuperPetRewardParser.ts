import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { SuperPetModule } from './model/SuperPetModule';

type Row = TableRow<typeof SuperPetConfigLO>;

/** A spirit pet. */
@rewardParser(RewardType.SUPER_PET)
export class SuperPetRewardParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return SuperPetModule.ins;
  }

  override get lo(): Row | undefined {
    return SuperPetConfigLO.get(this.code);
  }

  override getShowImg(): string {
    return this.lo?.petBaseImg ?? '';
  }

  override getDescription(): string {
    return this.lo?.petDesc ?? '';
  }

  override getTotalNum(): number {
    return this.keeper.getPetVosByBaseId(this.code).length;
  }
}
