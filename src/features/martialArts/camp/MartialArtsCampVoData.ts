import type { AttrValue } from '#model/attribute/AttrValue';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { campLevelLo } from '../model/rows/MartialArtsConfig';
import type { CampLevelRow } from '../model/rows/rowTypes';

/** The rules of a card's camp. */
export class MartialArtsCampVoData {
  constructor(readonly vo: MartialArtsVoData) {}

  get baseId(): number {
    return this.vo.campInfo?.baseId ?? -1;
  }

  get level(): number {
    return this.vo.campInfo?.level ?? -1;
  }

  /** −1 for an attribute that has not been raised yet. */
  campAttrLv(attributeId: number): number {
    return this.vo.campInfo?.campAttrInfoMap?.[attributeId] ?? -1;
  }

  campLvLo(): CampLevelRow | undefined {
    return campLevelLo(this.baseId, this.level);
  }

  isShowCamp(): boolean {
    return false;
  }

  isNeverCamp(): boolean {
    return !this.vo.campInfo;
  }

  totalAttrs(): readonly AttrValue[] {
    return [];
  }

  totalRateAttrs(): readonly AttrValue[] {
    return [];
  }

  backRewards(): readonly RewardRecord[] {
    return [];
  }

  redPoint(): boolean {
    return false;
  }

  /** The card's record has changed. */
  resetData(): void {}
}
