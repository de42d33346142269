import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { DISHES, FIRST_DISH, INGREDIENTS } from './kitchen';

const ingredient = (id: number, name: string, url: string, desc: string) => ({
  id,
  name,
  url,
  desc: `${desc}云游四方时可得，用于烹饪。`,
  quality: 2,
  sort: 70,
  gainType: [{ type: 'RICH_MAN', actionName: '前往' }],
});

export default rows(ItemConfigLO, [
  ingredient(INGREDIENTS.chicken, '三黄鸡', 'ware_chicken_gold', '散养山间，肉嫩皮黄。'),
  ingredient(INGREDIENTS.lotusLeaf, '鲜荷叶', 'ware_lily-pads_leaf', '带着晨露的荷叶。'),
  ingredient(INGREDIENTS.wine, '女儿红', 'ware_jar_amber_酒', '埋了十八年的黄酒。'),
  ingredient(INGREDIENTS.fish, '太湖白鱼', 'ware_salmon_steel', '出水即烹，鲜甜无腥。'),
  ingredient(INGREDIENTS.mushroom, '松茸', 'mushrooms', '雨后松林里的珍菌。'),
  ingredient(INGREDIENTS.spices, '西域香料', 'cool-spices', '驼队带来的异域辛香。'),
  ...DISHES.map(({ name, emblem, quality }, index) => ({
    id: FIRST_DISH + index,
    name,
    url: `ware_${emblem}_gold`,
    desc: '热气腾腾的一道好菜，趁热享用。',
    quality,
    sort: 7,
    useType: 'BOX',
    useContent: `DISH_${index + 1}`,
  })),
]);
