import { ui } from '../../functions/ui';

export default [
  ui('MARTIAL_ARTS_ENTER', '功法', { emblem: 'secret-book' }),
  ui('MARTIAL_ARTS_OVERVIEW', '功法|总览', { emblem: 'secret-book' }),
  ui('MARTIAL_ARTS_UPGRAD', '功法|升级', { emblem: 'upgrade' }),
  ui('MARTIAL_ARTS_UPSTAR', '功法|升星', { emblem: 'stars-stack' }),
  ui('MARTIAL_ARTS_MAIN_DEPLOY', '布阵|主攻', { emblem: 'crossed-swords' }),
  ui('MARTIAL_ARTS_ASSIST_DEPLOY', '布阵|辅助', { emblem: 'meditation', level: 8 }),
  ui('MARTIAL_ARTS_SECT_EARLY', '入门', { emblem: 'mountain-gate', currencyTypes: [] }),
  ui('MARTIAL_ARTS_SECT_LATE', '宗师', { emblem: 'enlightenment', currencyTypes: [] }),
];
