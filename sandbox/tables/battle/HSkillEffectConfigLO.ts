import { HSkillEffectConfigLO } from '#tables/battle/HSkillEffectConfigLO';
import { rows } from '#tables/core/TableWriter';
import { MARTIAL_ARTS } from '../martialArts/martialArts';
import { ART_EFFECTS } from './artEffects';

export default rows(HSkillEffectConfigLO, [
  { id: 'BLOW', type: 'DAMAGE', content: '1,0' },
  { id: 'WEAK_BLOW', type: 'DAMAGE', content: '0.6,0' },
  { id: 'STUNNING_BLOW', type: 'CAST_BUFF', content: '0.3,STUN' },
  { id: 'ANGER', type: 'DAMAGE', content: '3,0' },
  // On the caster: with the skill's own targets, enemies would give the bonus, and it would heal once for each of them.
  { id: 'HEAL', type: 'HEAL', content: '0.8,0', selectChainId: 'SELF' },
  ...MARTIAL_ARTS.filter(({ power }) => power > 0).flatMap(({ id, power }) => [
    { id: `MA_${id}`, type: 'FORMULA_DAMAGE', content: `${power}` },
    // Companions have no stars of the art.
    { id: `XK_${id}`, type: 'DAMAGE', content: `${power},0` },
  ]),
  ...Object.entries(ART_EFFECTS).map(([artId, { type, content, isOwn }]) => ({
    id: `MA_${artId}_MORE`,
    type,
    content,
    selectChainId: isOwn ? 'SELF' : '',
  })),
  { id: 'LEAF_DART', type: 'DARTS_DAMAGE', content: 'XUAN;0,0' },
  { id: 'BONE_NAIL', type: 'DARTS_MUST_DAMAGE', content: 'DU;0.5,0' },
]);
