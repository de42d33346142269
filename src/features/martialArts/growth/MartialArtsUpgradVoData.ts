import type { MartialArtsVoData } from '../model/MartialArtsVoData';

/** The rules of a card's level and stage. */
export class MartialArtsUpgradVoData {
  constructor(readonly vo: MartialArtsVoData) {}

  upgradRed(): boolean {
    return false;
  }

  checkIsCanUpLv(): boolean {
    return false;
  }

  checkIsCanUpLvToStage(): boolean {
    return false;
  }

  /** The card's record has changed. */
  resetData(): void {}
}
