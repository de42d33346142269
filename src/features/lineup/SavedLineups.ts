import { SingletonM } from '#framework/decorators';
import type { LineupInfoVoData } from './LineupInfoVoData';

/** The lineups as the server has them. `PetModule` can read them here without importing the lineups' model. */
@SingletonM
export class SavedLineups {
  declare static readonly ins: SavedLineups;

  /** By the lineup's number, from 1. */
  byNumber: Record<number, LineupInfoVoData> = {};
}
