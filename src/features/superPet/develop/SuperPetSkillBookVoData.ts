import { SuperPetSkillConfigLO } from '#tables/superPet/SuperPetSkillConfigLO';
import { SuperPetSkillLevelBookAssortConfigLO } from '#tables/superPet/SuperPetSkillLevelBookAssortConfigLO';
import { SuperPetSkillLevelConfigLO } from '#tables/superPet/SuperPetSkillLevelConfigLO';

/** The books of one skill at one level. */
export class SuperPetSkillBookVoData {
  static createVo(baseId: number, bookNum = 0): SuperPetSkillBookVoData {
    return new SuperPetSkillBookVoData(baseId, bookNum);
  }

  private constructor(
    readonly baseId: number,
    public bookNum: number,
  ) {}

  get skillLevelLo() {
    return SuperPetSkillLevelConfigLO.get(this.baseId);
  }

  get skillBaseLo() {
    return this.skillLevelLo && SuperPetSkillConfigLO.get(this.skillLevelLo.skillId);
  }

  get skillAssortLo() {
    return this.skillLevelLo && SuperPetSkillLevelBookAssortConfigLO.get(this.skillLevelLo.assortId);
  }

  get skillId(): number | undefined {
    return this.skillBaseLo?.id;
  }

  get skillLevel(): number {
    return this.skillLevelLo?.level ?? 0;
  }

  get skillName(): string {
    return this.skillBaseLo?.skillName ?? '';
  }

  get skillDesc(): string {
    return this.skillLevelLo?.skillDesc ?? '';
  }

  get quality(): number {
    return this.skillAssortLo?.quality ?? 0;
  }

  updateVo(delta: number): void {
    this.bookNum += delta;
  }
}
