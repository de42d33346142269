import { App } from '#framework/App';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { lateModel } from '../../lateModel';
import '../../player/PetBaseConfig';
import type { PetBaseConfig } from '../../player/PetBaseConfig';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

/** A companion. */
@rewardParser(RewardType.PET)
export class PetRewardParser extends KeptRewardParser<PetBaseConfig> {
  protected override get keeper() {
    return lateModel('PetModule');
  }

  override get lo(): PetBaseConfig | undefined {
    const row = PetBaseConfigLO.get(this.baseId);
    if (!row) App.log.warn(`找不到id为${this.baseId}的表`);
    return row;
  }

  override getShowImg(): string {
    return this.lo?.headImg ?? '';
  }

  override getTotalNum(): number {
    const { baseId } = this;
    return this.keeper?.petList.filter((pet) => pet.baseId === baseId).length ?? 0;
  }

  /** An owned companion says itself of which kind it is. */
  private get baseId(): number {
    return (this.reward ?? this.cost)?.contents?.baseId ?? this.code;
  }
}
