import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { goodsOfTicket, TICKET_PRICES } from './pools';

export default rows(
  GoodsSettingLO,
  TICKET_PRICES.map(([ticket, gold]) => ({
    id: goodsOfTicket(ticket),
    mallId: 'MALL_LOTTERY',
    rewards: `2_${ticket}_1`,
    costs: `0_1_${gold}`,
  })),
);
