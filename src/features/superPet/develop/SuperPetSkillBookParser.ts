import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { SuperPetSkillConfigLO } from '#tables/superPet/SuperPetSkillConfigLO';
import { SuperPetSkillLevelBookAssortConfigLO } from '#tables/superPet/SuperPetSkillLevelBookAssortConfigLO';
import { SuperPetSkillLevelConfigLO } from '#tables/superPet/SuperPetSkillLevelConfigLO';
import { SuperPetModule } from '../model/SuperPetModule';

type Row = TableRow<typeof SuperPetSkillLevelConfigLO>;

/** A skill book for spirit pets. */
@rewardParser(RewardType.SUPER_PET_SKILL)
export class SuperPetSkillBookParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return SuperPetModule.ins;
  }

  override get lo(): Row | undefined {
    return SuperPetSkillLevelConfigLO.get(this.code);
  }

  override getName(): string {
    return this.lo ? `${this.lo.level}级${this.skill?.skillName ?? ''}书` : '';
  }

  override getShowImg(): string {
    return this.skill?.skillSQIcon ?? '';
  }

  override getQuality(): number {
    return (this.lo && SuperPetSkillLevelBookAssortConfigLO.get(this.lo.assortId)?.quality) ?? 0;
  }

  override getDescription(): string {
    return this.lo?.skillDesc ?? '';
  }

  override getTotalNum(): number {
    return this.keeper.skillBookNum(this.code);
  }

  private get skill() {
    return this.lo && SuperPetSkillConfigLO.get(this.lo.skillId);
  }
}
