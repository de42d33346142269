import { rows } from '#tables/core/TableWriter';
import { CorpsFlagSettingLO } from '#tables/guild/CorpsFlagSettingLO';

const CLOTHS = ['swallowtail', 'pointed', 'square'];
const TOTEMS = ['raining', 'crossed-swords', 'moon', 'big-wave', 'horse-head', 'bamboo'];

/** A colour's id ends the name of the cloth's picture. */
export default rows(CorpsFlagSettingLO, [
  ...[13, 14, 15, 16, 17, 18].map((id) => ({ id, type: 'COLOR', icon: `corps_color_pz_${id}` })),
  ...CLOTHS.map((cloth, index) => ({ id: 7 + index, type: 'background', icon: `corps_cloth_${cloth}` })),
  ...TOTEMS.map((totem, index) => ({ id: 1 + index, type: 'flag', icon: `ui_emblem_${totem}` })),
]);
