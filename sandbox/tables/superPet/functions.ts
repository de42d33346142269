import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

const level = levelOf('SUPER_PET');

export default [
  ui('SUPER_PET', '灵宠', { emblem: 'fox-head', level, box: 'CULTIVATE_ENTER', unlock: true }),
  ui('SUPER_PET_SURVEY', '灵宠|总览', { emblem: 'fox-head', level }),
  ui('SUPER_PET_INCUBATE', '灵宠|孵化', { emblem: 'nest-eggs', level }),
  ui('SUPER_PET_HANDBOOK', '灵宠|图鉴', { emblem: 'open-book', level }),
  ui('SUPER_PET_DEVELOP_SWALLOW', '灵宠培养|吞噬', { currencyTypes: [], emblem: 'fangs', level }),
  ui('SUPER_PET_DEVELOP_LEARN', '灵宠培养|学习', { currencyTypes: [], emblem: 'secret-book', level }),
  ui('SUPER_PET_DEVELOP_SEAL', '灵宠培养|封印', {
    currencyTypes: [],
    emblem: 'stone-seal',
    level,
    linkRedPointID: 'SUPER_PET_SEAL',
  }),
];
