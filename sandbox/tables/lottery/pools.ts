import { levelOf } from '#sandbox/functions/levels';
import { firstStarId, MARTIAL_ARTS, type MartialArt } from '../martialArts/martialArts';

export const LOTTERY_LEVEL = levelOf('LOTTERY');

export const Ticket = { ARTS: 3901, CAMP: 3902, WISH: 3903, MOVE: 3904, COMPANION: 1401 } as const;

/** The price of one ticket in gold. The row of goods that sells it is numbered by its place here. */
export const TICKET_PRICES = [
  [Ticket.ARTS, 200],
  [Ticket.CAMP, 300],
  [Ticket.WISH, 300],
  [Ticket.MOVE, 150],
  [Ticket.COMPANION, 350],
] as const;

export const goodsOfTicket = (ticket: number) => 3900 + TICKET_PRICES.findIndex(([id]) => id === ticket);

/** Ids of activities; the wishes of a pool are kept under them too. The companions' wishes have no activity. */
export const DRAGON_THEME = 101;
export const WISH_THEME = 102;
export const COMPANION_WISHES = 199;

export const ARTS_SCORE = 'MARTIAL_ARTS';
export const GREAT_ART_WITHIN = 60;

export const CAMPS = ['ZHANG_QUAN', 'QUN_GUN', 'DAO', 'JIAN'] as const;

export const artReward = ({ id }: Pick<MartialArt, 'id'>) => `209_${firstStarId(id)}_1`;
export const artRewards = (arts: readonly MartialArt[]) => arts.map(artReward).join(',');

export const GREAT_ARTS = MARTIAL_ARTS.filter(({ isGreat }) => isGreat);
export const artsOfStar = (star: number) => MARTIAL_ARTS.filter((art) => art.star === star && !art.isGreat);
