import { rows } from '#tables/core/TableWriter';
import { MartialArtsCampConfigLO } from '#tables/martialArts/MartialArtsCampConfigLO';

export default rows(MartialArtsCampConfigLO, [
  {
    id: 1,
    name: '正道',
    desc: '心怀天下，剑护苍生。',
    icon: 'camp_zheng',
    campAttrIds: [1, 2],
    skillColor: '#3f7d68',
    moreColor: '#2b2622',
    nameSpine: 'zheng',
  },
  {
    id: 2,
    name: '魔道',
    desc: '随心所欲，百无禁忌。',
    icon: 'camp_xie',
    campAttrIds: [1, 2],
    skillColor: '#b23a2e',
    moreColor: '#2b2622',
    nameSpine: 'xie',
  },
]);
