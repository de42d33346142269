import { ui } from '../../functions/ui';

export default [
  ui('MARTIAL_ARTS_CULTIVATE_ENTER', '修习', { level: 7 }),
  ui('MARTIAL_ARTS_CULTIVATE_UPSTAR', '修习|升星', { emblem: 'star-formation', level: 7 }),
  ui('MARTIAL_ARTS_CULTIVATE_DECOMPOSE', '修习|分解', { emblem: 'burning-book', level: 7 }),
  ui('MARTIAL_ARTS_CULTIVATE_BACK', '修习|回退', { emblem: 'backward-time', level: 7 }),
];
