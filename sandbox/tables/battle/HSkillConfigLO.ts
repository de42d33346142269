import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { MARTIAL_ARTS, type MartialArt } from '../martialArts/martialArts';
import { ART_EFFECTS } from './artEffects';

const normal = (id: string, reach: number) => ({
  id,
  skillEffect: id === 'HANG_NORMAL' ? id : 'DAO_NORMAL',
  skillType: 'NORMAL',
  isPhsy: true,
  weight: 1,
  addMp: 20,
  addAnger: 20,
  range: [reach, 60],
  selectChainId: 'ENEMY',
  effectChainIds: ['BLOW'],
});

/** Palms, music and pointed fingers strike with inner force; blades and poles with the arm. */
const INNER_ARTS = ['ZHANG_QUAN', 'GUANG', 'XIN_FA'];

const art =
  (prefix: string) =>
  ({ id, type, power, cdMs, isGreat }: MartialArt) => ({
    id: `${prefix}_${id}`,
    skillEffect: `${prefix}_${id}`,
    isPhsy: !INNER_ARTS.includes(type),
    cd: cdMs,
    costMp: 100,
    standardMp: 100,
    addAnger: 60,
    weight: 1,
    range: [260, 120],
    selectChainId: id % 4 === 0 ? 'ENEMIES' : 'ENEMY',
    effectChainIds: [power > 0 ? `${prefix}_${id}` : 'HEAL', ...(ART_EFFECTS[id] ? [`MA_${id}_MORE`] : [])],
    tag: `${id}`,
    odd: '100%',
    // A fighter's art interrupts what its target is doing, unless that is a great art.
    breakOther: prefix === 'MA' && power > 0 ? 1 : 0,
    notBeBreak: isGreat,
  });

export default rows(HSkillConfigLO, [
  normal('DAO_NORMAL', 150),
  normal('JIAN_NORMAL', 150),
  normal('QUAN_NORMAL', 120),
  normal('QIANG_NORMAL', 200),
  { ...normal('HANG_NORMAL', 150), effectChainIds: ['WEAK_BLOW'] },
  ...MARTIAL_ARTS.map(art('MA')),
  // The same arts as companions cast them.
  ...MARTIAL_ARTS.filter(({ power }) => power > 0).map(art('XK')),
  {
    id: 'ANGER',
    skillEffect: 'ANGER',
    isPhsy: true,
    range: [600, 200],
    selectChainId: 'ENEMIES',
    effectChainIds: ['ANGER'],
    breakOther: 1,
    // Otherwise a blow during the wind-up would take all that anger away.
    suspendTarget: true,
  },
  // Hidden weapons.
  { id: 'LEAF_DART', skillEffect: 'anqi_leaf', cd: 6000, selectChainId: 'ENEMY', effectChainIds: ['LEAF_DART'] },
  { id: 'BONE_NAIL', skillEffect: 'anqi_nail', cd: 10000, selectChainId: 'ENEMY', effectChainIds: ['BONE_NAIL'] },
]);
