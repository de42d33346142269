import { rows } from '#tables/core/TableWriter';
import { ChargeBaseConfigLO } from '#tables/shop/ChargeBaseConfigLO';
import { GOLD_OF_YUAN, RECHARGES, VOUCHER } from './prices';

const GOLD_ICONS = ['gold-ingot', 'ingot-pair', 'gold-stack', 'shiny-purse', 'locked-chest', 'open-treasure-chest'];
const VOUCHER_ICONS = ['ticket', 'papers', 'tied-scroll', 'book-pile', 'swap-bag', 'locked-chest'];

export default rows(ChargeBaseConfigLO, [
  ...RECHARGES.map((yuan, index) => ({
    id: index + 1,
    type: 0,
    chargeGoodsId: index + 1,
    reward: `0_1_${yuan * GOLD_OF_YUAN}`,
    icon: `ui_emblem_${GOLD_ICONS[index]}`,
    sort: index + 1,
  })),
  ...RECHARGES.map((yuan, index) => ({
    id: index + 11,
    type: 1,
    chargeGoodsId: index + 21,
    reward: `2_${VOUCHER}_${yuan}`,
    icon: `ui_emblem_${VOUCHER_ICONS[index]}`,
    sort: index + 1,
  })),
]);
