import skins from '#sandbox/tables/battle/RoleSkinLO';

const PICTURES = { fang: 'squareIcon', yuan: 'circleIcon', card: 'cardImg', body: 'bodyImg', Story: 'cardImg' };

/** The game asks for a figure's pictures by its number. */
const ofFigures = skins.records.flatMap((skin) =>
  Object.entries(PICTURES).map(([prefix, column]) => [`${prefix}_${skin.id}`, skin[column]]),
);

export default {
  // Who has chosen no head yet.
  yuan_1001: 'hero_head_jian',
  ...Object.fromEntries(ofFigures),
};
