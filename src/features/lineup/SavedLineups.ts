import { SingletonM } from '#framework/decorators';
import type { LineupInfoVoData } from './LineupInfoVoData';

/** The lineups as the server has them. Apart from their model, for models of whoever stands in them. */
@SingletonM
export class SavedLineups {
  declare static readonly ins: SavedLineups;

  /** From 1. */
  byNumber: Record<number, LineupInfoVoData> = {};
}
