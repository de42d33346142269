import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { MASTERIES } from '../martialArts/masteries';

const fromHandbook = [{ type: 'MARTIAL_ARTS_HANDBOOK', actionName: '前往' }];
const token = { quality: 4, gainType: fromHandbook };

export default rows(ItemConfigLO, [
  {
    id: 1921,
    name: '心法札记',
    desc: '前人练功时的随手批注，用于推演心法。',
    url: 'ware_book_jade_心',
    quality: 2,
    sort: 64,
    gainType: fromHandbook,
  },
  {
    id: 1922,
    name: '菩提子',
    desc: '含之灵台清明，用于心法升阶。',
    url: 'prayer-beads',
    quality: 4,
    sort: 64,
    gainType: [
      { type: 'DAILY_TASK_ENTER,WEEKLY_TASK', actionName: '前往' },
      { type: 'PET_DUNGEON', actionName: '探索' },
    ],
  },
  { ...token, id: 1930, name: '武道阅历', url: 'open-book', desc: '各门造诣之和。' },
  ...Object.values(MASTERIES).map(({ itemId, name }) => ({
    ...token,
    id: itemId,
    name,
    url: `ware_book_ice_${name[0]}`,
    desc: '激活或升级这一门类的功法图鉴可得。',
  })),
]);
