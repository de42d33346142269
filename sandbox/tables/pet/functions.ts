import { ui } from '../../functions/ui';

const TAB = { currencyTypes: [] };

export default [
  ui('PET', '侠客', { emblem: 'two-shadows', box: 'CULTIVATE_ENTER', unlock: true }),
  ui('PET_LIST', '侠客', { emblem: 'two-shadows' }),
  ui('PET_FETTER', '羁绊', { emblem: 'linked-rings' }),
  ui('PET_BASEINFO', '侠客|详情', { ...TAB, emblem: 'scroll-unfurled' }),
  ui('PET_UPSTAR', '侠客|升星', { ...TAB, emblem: 'round-star' }),
  ui('PET_BAPTIZE', '侠客|洗炼', { ...TAB, emblem: 'drinking-gourd', level: 30 }),
];
