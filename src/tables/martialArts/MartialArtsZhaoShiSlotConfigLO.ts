import { Int, table } from '../core/table';

/** The places for moves on a card, in their order. */
export const MartialArtsZhaoShiSlotConfigLO = table('MartialArtsZhaoShiSlotConfigLO', { id: Int, unlockStar: Int });
