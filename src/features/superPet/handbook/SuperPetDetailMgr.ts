import { SingletonM } from '#framework/decorators';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { SuperPetIntelligenceInfoConfigLO } from '#tables/superPet/SuperPetIntelligenceInfoConfigLO';
import { SuperPetLevelConfigLO } from '#tables/superPet/SuperPetLevelConfigLO';
import { bandsOf, getSkillPreList } from '../model/rows';
import { SuperPetVoData } from '../model/SuperPetVoData';

const PREVIEW_ID = -1;

/** What a kind can become. */
@SingletonM
export class SuperPetDetailMgr {
  declare static readonly ins: SuperPetDetailMgr;

  getMaxIntelligence(baseId: number): number {
    return bandsOf(baseId).at(-1)?.max ?? 0;
  }

  /** The name of the kind's last stage. Its highest aptitude would not do: the stage before may end at the same one. */
  getMaxIntelligenceName(baseId: number): string {
    return SuperPetIntelligenceInfoConfigLO.get(bandsOf(baseId).at(-1)?.stage ?? 0)?.intelligenceName ?? '';
  }

  getMaxSkillLevel(skillId: number): number {
    return getSkillPreList(skillId).at(-1)?.level ?? 0;
  }

  getMaxLevel(): number {
    return SuperPetLevelConfigLO.getLast()?.id ?? 0;
  }

  /** A pet of the kind at its best, which nobody owns. */
  setPetVo(baseId: number): SuperPetVoData | undefined {
    const kind = SuperPetConfigLO.get(baseId);
    if (!kind) return undefined;
    return SuperPetVoData.createVo({
      id: PREVIEW_ID,
      baseId,
      level: this.getMaxLevel(),
      exp: 0,
      battle: false,
      intelligence: this.getMaxIntelligence(baseId),
      activeSkillLevel: this.getMaxSkillLevel(kind.skillId),
      initValues: { ...kind.initValueLimit },
    });
  }
}
