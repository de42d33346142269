import { rows } from '#tables/core/TableWriter';
import { LotteryConfigLO } from '#tables/lottery/LotteryConfigLO';
import { PetItem } from '../pet/companions';
import { ARTS_SCORE, CAMPS, COMPANION_WISHES, GREAT_ART_WITHIN, goodsOfTicket, Ticket, WISH_THEME } from './pools';

interface Pool {
  type: string;
  ticket: number;
  many: number;
  notHitTimes: number;
  desc?: string;
  advertisement: string;
  themeId?: number;
  activityId?: number;
  scoreType?: string;
  lockId?: string;
  /** An item of which each draw brings five. */
  bonus?: number;
}

const gold = (text: string) => `<color=#ffd766>${text}</color>`;

const TOWER = { ticket: Ticket.ARTS, many: 10, notHitTimes: GREAT_ART_WITHIN, scoreType: ARTS_SCORE };

const POOLS: Pool[] = [
  { ...TOWER, type: 'MARTIAL_ARTS', advertisement: 'LOTTERY_ARTS', desc: `必得${gold('绝学功法')}` },
  { ...TOWER, type: 'MARTIAL_ARTS_DRAGON', advertisement: 'LOTTERY_THEME', themeId: 1 },
  {
    type: 'MARTIAL_ARTS_WISH',
    ticket: Ticket.WISH,
    many: 10,
    notHitTimes: 80,
    advertisement: 'LOTTERY_WISH',
    themeId: 2,
    activityId: WISH_THEME,
  },
  ...CAMPS.map((camp) => ({
    type: `MARTIAL_ARTS_${camp}`,
    ticket: Ticket.CAMP,
    many: 5,
    notHitTimes: 50,
    advertisement: 'LOTTERY_CAMP',
    desc: `次内必得${gold('本门绝学')}`,
    lockId: camp === 'DAO' ? 'LEVEL_40' : '',
  })),
  {
    type: 'ZHAO_SHI',
    ticket: Ticket.MOVE,
    many: 10,
    notHitTimes: 50,
    advertisement: 'LOTTERY_MOVE',
    desc: `必得${gold('无上心法')}`,
  },
  {
    type: 'PET_LOTTERY',
    ticket: Ticket.COMPANION,
    many: 5,
    notHitTimes: 40,
    advertisement: 'LOTTERY_COMPANION',
    activityId: COMPANION_WISHES,
    desc: `再招募${gold('$1')}次，必得${gold('无双侠客')}`,
    bonus: PetItem.WINE,
  },
];

/** The pool at place n has the rows n1 for a video, n2 for one draw and n3 for many. */
export default rows(
  LotteryConfigLO,
  POOLS.flatMap(({ ticket, many, advertisement, bonus, ...pool }, index) =>
    [0, 1, many].map((tickets, place) => {
      const actions = Math.max(1, tickets);
      return {
        ...pool,
        ...(tickets ? { costs: `2_${ticket}_${tickets}` } : { advertisement }),
        ...(bonus ? { rewards: `2_${bonus}_${5 * actions}` } : {}),
        id: (index + 1) * 10 + place + 1,
        actions,
        value: actions,
        chooseType: pool.type,
        costMallId: goodsOfTicket(ticket),
        jumpConditionId: 'LEVEL_15',
      };
    }),
  ),
);
