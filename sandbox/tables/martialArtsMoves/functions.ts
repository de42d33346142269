import { ui } from '../../functions/ui';

export default [
  ui('MARTIAL_ARTS_HANDBOOK', '功法|图鉴', { emblem: 'open-book', level: 6 }),
  ui('MARTIAL_ARTS_HANDBOOK_LEVEL', '图鉴|满级', { emblem: 'upgrade' }),
  ui('MARTIAL_ARTS_HANDBOOK_STAR', '图鉴|满星', { emblem: 'stars-stack' }),
  ui('MARTIAL_ARTS_ZHAOSHI_HANDBOOK', '功法|心法', { emblem: 'scroll-brush', level: 15 }),
];
