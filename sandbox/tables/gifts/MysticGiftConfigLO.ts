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
  { id: 1, name: '一招半式', ...CHOICE, ...sold(6, '1200%', `${art(14)},0_1_60,2_1102_50`) },
  { id: 2, name: '倾囊相授', ...CHOICE, ...sold(30, '900%', `${art(6)},0_1_300,2_1102_150,2_1101_20`) },
  { id: 3, name: '衣钵相传', ...CHOICE, ...sold(98, '700%', `${art(34)},0_1_980,2_1102_400,2_1101_60`) },
  { id: 4, name: '洞口', ...CHAIN, ...sold(12, '1000%', '2_1103_10,0_1_120,2_1301_2') },
  { id: 5, name: '石室', ...CHAIN, lastGfitId: 4, ...sold(45, '800%', '2_1302_1,0_1_450,2_1105_7,2_1003_2') },
]);
