import { rows } from '#tables/core/TableWriter';
import { MartialArtsSectDetailConfigLO } from '#tables/martialArts/MartialArtsSectDetailConfigLO';

export default rows(MartialArtsSectDetailConfigLO, [
  {
    id: 1,
    uiid: 'MARTIAL_ARTS_SECT_EARLY',
    name: '初出茅庐',
    desc: '五门功法随处可得，出手快，足以闯过竹林。',
    main: [
      [1, 1],
      [2, 4],
      [3, 7],
      [9, 5],
      [10, 8],
    ],
    qingGong: [27],
    assist: [[29]],
  },
  {
    id: 2,
    uiid: 'MARTIAL_ARTS_SECT_EARLY',
    name: '以毒攻毒',
    desc: '先<color=#b23a2e>破防</color>，再叠<color=#2f6b57>中毒</color>与流血，专克皮糙肉厚的首领。',
    main: [
      [4, 3],
      [15, 1],
      [5, 8],
      [14, 11],
      [13, 4],
    ],
    qingGong: [11],
    assist: [[12], [30]],
  },
  {
    id: 3,
    uiid: 'MARTIAL_ARTS_SECT_LATE',
    name: '千里冰封',
    desc: '两门寒功轮番<color=#4a78a4>冻结</color>对手，惊鸿一剑定胜负。',
    main: [
      [6, 2],
      [21, 9],
      [8, 1, 3],
      [22, 12],
      [20, 10],
    ],
    qingGong: [28],
    assist: [[12], [32], [30]],
  },
  {
    id: 4,
    uiid: 'MARTIAL_ARTS_SECT_LATE',
    name: '烈火焚天',
    desc: '三门火功层层<color=#b23a2e>点燃</color>，灼烧迸发，无人敢接。',
    main: [
      [7, 3, 16],
      [19, 1],
      [25, 2],
      [18, 12],
      [26, 13],
    ],
    qingGong: [34],
    assist: [[31], [33], [30]],
  },
]);
