import { SingletonM } from '#framework/decorators';
import type { LineupInfoVoData } from './LineupInfoVoData';
import type { Places } from './records';

/** The lineups as the server has them. Companions and cards can read them here without importing the lineups' model. */
@SingletonM
export class SavedLineups {
  declare static readonly ins: SavedLineups;

  /** By the lineup's number, from 1. */
  byNumber: Record<number, LineupInfoVoData> = {};

  hasCard(onlyId: number): boolean {
    return Object.values(this.byNumber).some(
      ({ info }) => isAmong(onlyId, info.mainSlot2Id) || isAmong(onlyId, info.assistSlot2Id),
    );
  }
}

function isAmong(onlyId: number, places: Places): boolean {
  for (const slotId in places) if (places[slotId] === onlyId) return true;
  return false;
}
