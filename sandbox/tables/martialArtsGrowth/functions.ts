import { ui } from '../../functions/ui';

export default [
  ui('MARTIAL_ARTS_CULTIVATE_ENTER', '修习', { level: 6 }),
  ui('MARTIAL_ARTS_CULTIVATE_UPSTAR', '修习|升星', { level: 6 }),
  ui('MARTIAL_ARTS_CULTIVATE_DECOMPOSE', '修习|分解', { level: 6 }),
  ui('MARTIAL_ARTS_CULTIVATE_BACK', '修习|回退', { level: 6 }),
];
