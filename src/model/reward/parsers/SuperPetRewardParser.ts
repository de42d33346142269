import type { TableRow } from '#tables/core/TableRow';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { lateModel } from '../../lateModel';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = TableRow<typeof SuperPetConfigLO>;

/** A spirit pet. */
@rewardParser(RewardType.SUPER_PET)
export class SuperPetRewardParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return lateModel('SuperPetModule');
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
    return this.keeper?.getPetVosByBaseId(this.code).length ?? 0;
  }
}
