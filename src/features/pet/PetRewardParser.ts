import { PetLotteryGetScene } from '#features/lottery/companions/PetLotteryGetScene';
import { App } from '#framework/App';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import '#model/player/PetBaseConfig';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import { PetModule } from './model/PetModule';

/** A companion as a reward or a price. */
@rewardParser(RewardType.PET)
export class PetRewardParser extends KeptRewardParser<PetBaseConfig> {
  protected override get keeper() {
    return PetModule.ins;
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
    return this.keeper.petList.filter((pet) => pet.baseId === baseId).length;
  }

  /** A companion who joins for the first time is presented when the list of rewards has been read. */
  override celebrate(onDone: () => void): void {
    PetLotteryGetScene.greet();
    onDone();
  }

  /** The kind of companion. The record of an owned one names it; otherwise it is the reward's code. */
  private get baseId(): number {
    return (this.reward ?? this.cost)?.contents?.baseId ?? this.code;
  }
}
