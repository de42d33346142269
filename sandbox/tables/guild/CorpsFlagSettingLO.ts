import { rows } from '#tables/core/TableWriter';
import { CorpsFlagSettingLO } from '#tables/guild/CorpsFlagSettingLO';

const CLOTHS = ['swallowtail', 'pointed', 'square'];
const TOTEMS = ['raining', 'crossed-swords', 'moon', 'big-wave', 'horse-head', 'bamboo', 'tiger-head', 'dragon-head'];

/** A colour's id ends the name of the cloth's picture. */
export default rows(CorpsFlagSettingLO, [
  ...[1, 2, 3, 4, 5, 6].map((id) => ({ id, type: 'COLOR', icon: `corps_color_pz_${id}` })),
  ...CLOTHS.map((cloth, index) => ({ id: 101 + index, type: 'background', icon: `corps_cloth_${cloth}` })),
  ...TOTEMS.map((totem, index) => ({ id: 201 + index, type: 'flag', icon: `ui_emblem_${totem}` })),
]);
