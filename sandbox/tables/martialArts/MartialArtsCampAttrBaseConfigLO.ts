import { rows } from '#tables/core/TableWriter';
import { MartialArtsCampAttrBaseConfigLO } from '#tables/martialArts/MartialArtsCampAttrBaseConfigLO';

export default rows(MartialArtsCampAttrBaseConfigLO, [
  { id: 1, name: '刚', desc: '刚猛之劲', nameIcon: 'gang' },
  { id: 2, name: '柔', desc: '柔韧之劲', nameIcon: 'rou' },
]);
