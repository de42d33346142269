import type { MartialArtsVoData } from '../model/MartialArtsVoData';

/** The rules of a card's stars. */
export class MartialArtsStarVoData {
  constructor(readonly vo: MartialArtsVoData) {}

  starRed(): boolean {
    return false;
  }

  /** The card's record has changed. */
  resetData(): void {}
}
