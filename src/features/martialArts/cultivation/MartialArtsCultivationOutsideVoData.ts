import type { AttrSums, AttrValue } from '#model/attribute/AttrValue';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';

/** The rules of a card's cultivation. */
export class MartialArtsCultivationOutsideVoData {
  constructor(readonly vo: MartialArtsVoData) {}

  get minCultivateLo(): { readonly level: number } | undefined {
    return undefined;
  }

  isNeverCultivate(): boolean {
    return this.vo.tierLv === 0 && Object.keys(this.vo.materialMap).length === 0;
  }

  material2Attrs(): readonly AttrValue[] {
    return [];
  }

  material2RateAttrs(): Readonly<AttrSums> {
    return {};
  }

  materialBackRewards(): readonly RewardRecord[] {
    return [];
  }

  materialRed(): boolean {
    return false;
  }

  isCanWearMaterial(): boolean {
    return false;
  }

  isComposeMaterial(): boolean {
    return false;
  }

  /** The card's record has changed. */
  resetData(): void {}
}
