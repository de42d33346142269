import { Lang, Text, table } from '../core/table';

/** The tabs of the auction: "all", "ATTENTION" and the reward types. */
export const AuctionSelectConfigLO = table('AuctionSelectConfigLO', { id: Text, name: Lang });
