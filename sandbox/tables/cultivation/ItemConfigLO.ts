import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';

const dream = { type: 'DARK_SINGLE', actionName: '前往' };

export default rows(ItemConfigLO, [
  {
    id: 1923,
    name: '问心石',
    desc: '一念为正，一念为邪。用于功法的正邪修炼。',
    url: 'rune-stone',
    quality: 4,
    sort: 65,
    gainType: [dream, { type: 'DAILY_TASK_ENTER,WEEKLY_TASK', actionName: '前往' }],
  },
  {
    id: 1924,
    name: '丹青引',
    desc: '名家所遗的颜料，可为功法绘出新的样貌。',
    url: 'paint-brush',
    quality: 5,
    sort: 65,
    gainType: [dream],
  },
]);
