import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { rows } from '#tables/core/TableWriter';
import { MARTIAL_ARTS } from '../martialArts/martialArts';
import { BUFF_LOOKS } from './buffLooks';

export default rows(EffectShowConfigLO, [
  ...MARTIAL_ARTS.flatMap(({ id, type, skill, desc }) => {
    const row = { name: skill, skillDesc: desc, icon: `skill_${id}` };
    const entrance = type === 'QING_GONG' ? [{ ...row, id: `QG_${id}`, skillType: 'QingGong' }] : [];
    return [{ ...row, id: `MA_${id}`, skillType: 'NORMAL' }, ...entrance];
  }),
  ...Object.entries(BUFF_LOOKS).map(([id, { name, desc, emblem, isAnnounced }]) => ({
    id: `BUFF_${id}`,
    name,
    skillDesc: desc,
    icon: `skill_${emblem}`,
    cornermarkURL: `tiny_skill_${emblem}`,
    pop: isAnnounced ? '' : `pop_${name}`,
  })),
]);
