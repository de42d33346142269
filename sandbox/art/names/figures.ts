import { tableSamples } from '#sandbox/tableArchive';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';

const VIEWS = { fang: 'head', yuan: 'round', card: 'card', Story: 'talk', body: 'bust', body_half: 'bust' };

const skins = (await tableSamples()).find(({ table }) => table === RoleSkinLO)?.records ?? [];

/** The game asks for a figure's pictures by its number; they are drawn by the name of its skeleton. */
const ofFigures = skins.flatMap(({ id, model }) =>
  Object.entries(VIEWS).map(([prefix, view]) => [
    `${prefix}_${id}`,
    `${model}`.replace(/^role_/, 'hero_').replace('_', `_${view}_`),
  ]),
);

export default {
  // The head of a player who has chosen none yet.
  yuan_1001: 'hero_head_jian',
  // In a profile, where the player has no companion yet, or no soul of gear.
  yuan_5503: 'hero_round_xiake_jian_nan',
  zhenbao_91311: 'rune-sword',
  ...Object.fromEntries(ofFigures),
};
