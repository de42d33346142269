import { rows } from '#tables/core/TableWriter';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';

export default rows(DartsConfigLO, [
  {
    id: 1,
    name: '柳叶镖',
    desc: '薄如柳叶，去势无声。',
    quality: 2,
    icon: 'shuriken',
    sort: 1,
    defaultPreset: 1,
    compositeNum: 20,
  },
  {
    id: 2,
    name: '透骨钉',
    desc: '入木三分。',
    quality: 3,
    icon: 'thrown-daggers',
    sort: 2,
    defaultPreset: 1,
    compositeNum: 30,
  },
  {
    id: 3,
    name: '暴雨梨匣',
    desc: '机括一响，满室银光。',
    quality: 4,
    icon: 'darts',
    sort: 3,
    defaultPreset: 2,
    compositeNum: 50,
  },
]);
