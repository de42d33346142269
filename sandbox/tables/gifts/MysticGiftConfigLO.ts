import { rows } from '#tables/core/TableWriter';
import { MysticGiftConfigLO } from '#tables/gifts/MysticGiftConfigLO';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';

const ENTRY = { uiGroup: 1, giftUIType: 'MYSTIC_GIFT' };
const CHOICE = { ...ENTRY, type: 'WANDERER', titleImg: 'title_高人指点', bgSkin: ':hero_xiake_nv_jian' };
const CHAIN = { ...ENTRY, type: 'TREASURE', titleImg: 'title_古洞遗珍', bgSkin: 'ui_emblem_open-treasure-chest' };

const sold = (yuan: Parameters<typeof goodsOfPrice>[0], discountsDesc: string, rewards: string) => ({
  chargeGoodsId: goodsOfPrice(yuan),
  patchChargeGoodsId: goodsOfPrice(yuan),
  discountsDesc,
  rewards,
});

export default rows(MysticGiftConfigLO, [
  { id: 1, name: '一招半式', ...CHOICE, ...sold(6, '1200%', `${art(14)},0_1_6000,2_1102_500`) },
  { id: 2, name: '倾囊相授', ...CHOICE, ...sold(30, '900%', `${art(6)},0_1_22400,2_1102_1500,2_1101_200`) },
  { id: 3, name: '衣钵相传', ...CHOICE, ...sold(98, '700%', `${art(34)},0_1_47000,2_1102_4000,2_1101_600`) },
  { id: 4, name: '洞口', ...CHAIN, ...sold(12, '1000%', '2_1103_100,0_1_1200,2_1301_20') },
  { id: 5, name: '石室', ...CHAIN, lastGfitId: 4, ...sold(45, '800%', '2_1302_10,0_1_4500,2_1105_70,2_1003_20') },
]);
