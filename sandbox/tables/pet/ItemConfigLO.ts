import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { COMPANIONS, FRAGMENTS, PetItem } from './companions';

const way = (type: string) => [{ type, actionName: '前往' }];

const CARDS = ['jade', 'red', 'blue', 'rose', 'gold'];

const MATERIALS = [
  {
    id: PetItem.WINE,
    name: '侠义酒',
    desc: '与侠客对饮，可提升其等级。',
    url: 'ware_jar_wood_侠',
    quality: 2,
    task: 'DAILY_TASK_ENTER',
  },
  { id: PetItem.WASH, name: '洗髓露', desc: '洗炼侠客的被动技能。', url: 'ware_drinking-gourd_ice', quality: 3 },
  { id: PetItem.WASH_LOCK, name: '定心锁', desc: '洗炼时留住锁定的被动技能。', url: 'ware_padlock_gold', quality: 4 },
  { id: PetItem.SOUL, name: '侠魂玉', desc: '激活传奇侠客的侠魂。', url: 'crystal-shine', quality: 5 },
];

export default rows(ItemConfigLO, [
  ...MATERIALS.map(({ task = 'DAILY_TASK_ENTER,WEEKLY_TASK', ...item }) => ({
    ...item,
    sort: 80,
    gainType: way(task),
  })),
  ...COMPANIONS.map(({ name, quality, fragment }, index) => ({
    id: fragment,
    name: `${name}拜帖`,
    desc: `集齐${FRAGMENTS}张，${name}自会前来；其后可用来升星。`,
    url: `ware_card_${CARDS[index % CARDS.length]}_${name[0]}`,
    quality,
    sort: 81,
    gainType: way('PET_SUMMON'),
  })),
]);
