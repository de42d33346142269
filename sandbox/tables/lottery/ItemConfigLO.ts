import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { goodsOfTicket, Ticket } from './pools';

const TICKETS = [
  { id: Ticket.ARTS, name: '求学帖', desc: '持帖可入藏经阁，研读一门功法。', url: 'ware_card_blue_学', quality: 4 },
  { id: Ticket.CAMP, name: '拜师帖', desc: '拜入拳、枪、刀、剑一门，求其真传。', url: 'ware_card_red_师', quality: 4 },
  { id: Ticket.WISH, name: '心愿灯', desc: '放灯许愿，所念功法终有回响。', url: 'asian-lantern', quality: 5 },
  { id: Ticket.MOVE, name: '静心香', desc: '焚香静坐，可领悟一门心法。', url: 'ware_incense_jade', quality: 3 },
];

export default rows(
  ItemConfigLO,
  TICKETS.map((item) => ({ ...item, sort: 39, gainType: [{ type: `${goodsOfTicket(item.id)}`, actionName: '购买' }] })),
);
