import { rows } from '#tables/core/TableWriter';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { previewOf, SOLD_IN_PIECES, WEAPONS } from './weapons';

export default rows(
  DartsConfigLO,
  WEAPONS.map((weapon) => {
    const { id, name, desc, quality, icon } = weapon;
    return {
      id,
      name,
      desc,
      quality,
      icon,
      sort: (10 - quality) * 100 + id,
      spineName: quality === 6 ? `anqi_show_${icon}` : '',
      hasEnterSpine: quality === 6,
      report: previewOf(weapon),
      defaultPreset: 1,
      compositeNum: 10 * quality,
      showAct: id === WEAPONS.length,
      gainType: [
        { type: 'WEAPON_LOTTERY', actionName: '淬炼' },
        ...(SOLD_IN_PIECES.includes(weapon) ? [{ type: 'MALL_ENTER', actionName: '购买' }] : []),
      ],
    };
  }),
);
