import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import { rows } from '#tables/core/TableWriter';
import { ART_PASSIVES } from './artPassives';

/** More uses than a battle has room for. */
const ALWAYS = 9999;

export default rows(
  SHPassiveConfigLO,
  Object.entries(ART_PASSIVES).map(([artId, { type, phases, content, cd }]) => ({
    id: `MA_${artId}`,
    type,
    phases,
    content,
    cd,
    times: ALWAYS,
    // The other passives show with the blow that they go with. Light feet have no blow, and need an effect.
    effectId: type.startsWith('DODGE') ? `MA_${artId}` : '',
  })),
);
