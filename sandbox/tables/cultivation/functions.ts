import { ui } from '../../functions/ui';

export default [
  ui('MARTIAL_ARTS_CULTIVATE', '功法|潜修', { emblem: 'meditation' }),
  ui('MARTIAL_ARTS_CAMP', '功法|正邪', { emblem: 'yin-yang', level: 50 }),
  ui('MARTIAL_ARTS_SKIN', '功法|皮肤', { emblem: 'paint-brush', level: 30 }),
];
