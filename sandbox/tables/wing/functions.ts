import { ui } from '#sandbox/functions/ui';
import { WING_LEVEL } from './wings';

const common = { emblem: 'paw-print', level: WING_LEVEL };

export default [
  ui('WING', '瑞兽', { ...common, box: 'CULTIVATE_ENTER', unlock: true }),
  ui('WING_MAIN', '瑞兽|培养', { ...common, linkRedPointID: 'WING' }),
];
