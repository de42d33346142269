import { groupsOf, numbersOf } from '../../core/content';
import { WeightExtractor } from '../../core/WeightExtractor';
import { params } from '../PassiveParams';
import type { PassiveDefinitions } from '../passiveLeaves';
import type { SHPassivePhase } from '../SHPassivePhase';
import { passive } from './passive';

/** The phases in which the hit can still be changed. */
const ADJUSTING: readonly SHPassivePhase[] = ['EFFECT_ADJUST', 'EFFECT_ADJUST_ENEMY'];
const DEFENDING: readonly SHPassivePhase[] = ['EFFECT_DEFENCE'];
const BEFORE_DEFENCE: readonly SHPassivePhase[] = ['EFFECT_START_DEFENCE'];

/** Passives that run at the phases of their row. */
export const phasePassives: PassiveDefinitions = {
  // Damage of the hit.
  BACKLASH: { ...passive('BACKLASH', 'CONEFFICIENT,MAX_MULTI', 'TARGET_DAMAGE'), phases: ADJUSTING },
  BUFF_TAG_REDAMAGE: {
    ...passive('YI_HUA_RE_DAMAGE', 'BUFF_TAG,CONEFFICIENTS...', 'OWNER_DAMAGE', 'CASTER_HAS_BUFFTAG'),
    phases: DEFENDING,
  },
  COST_MULTI_MP_ADD_PER_DAMAGE: {
    ...passive('COST_MULTI_MP_ADD_PER_DAMAGE', 'MULTI,PER,MAX_MULTI', 'MA_CAST'),
    phases: ['EFFECT_START'],
  },
  ELEMENT_TAG_PER_HP_DAMAGE: passive(
    'ELEMENT_TAG_PER_HP_DAMAGE',
    'BUFF_TAG,ELEMENT,PER,MAX_MULTI',
    'OWNER_HAS_BUFFTAG',
    'ELEMENT_DAMAGE',
  ),
  SPLASH_DAMAGE: passive('SPLASH_DAMAGE', 'PRO,SELECT_ID,CONEFFICIENT,EFFECT_PRO=0,MULTI=1', 'TARGET_DAMAGE'),
  SPLASH_DAMAGE_TAG_HS_BTAG: passive(
    'SPLASH_DAMAGE',
    'PRO,SELECT_ID,CONEFFICIENT,EFFECT_PRO,MULTI,BUFF_TAG',
    'TARGET_DAMAGE',
    'TARGET_HAS_BUFFTAG',
  ),

  // Attributes and MP.
  CASTDU_BHIT_PRO_ADD_ATTRS: passive('ADD_ATTRS', 'PRO;ADD_ATTRS', 'PRO', 'CAST_DURING'),
  DECREASE_CASTER_EFFECT_ATTR: {
    ...passive('DECREASE_CASTER_EFFECT_ATTR', 'ATTR_NAME,CONEFFICIENT;BUFF_TAGS...', 'ENEMY', 'TARGET_HAS_ANY_BUFFTAG'),
    phases: BEFORE_DEFENCE,
  },
  ENEMY_PLAYER_SKILL_ADD_ATTR: {
    ...passive('ADD_ATTRS', 'PRO;ADD_ATTRS', 'PRO', 'ENEMY'),
    listens: ['PLAY_SKILL'],
  },
  HP_DOWN_ADD_ATTRS: passive('HP_DOWN_ADD_ATTRS', 'HP_PER,MAX_TIMES;ADD_ATTRS', 'OWNER_DAMAGE'),
  MP_DOWN_ADD_ATTRS: {
    ...passive('MP_DOWN_ADD_ATTRS', 'CONEFFICIENT,MAX_TIMES;ADD_ATTRS', 'EMPTY'),
    listens: ['SING'],
  },
  SKILL_PRO_ADD_ATTRS: passive('ADD_ATTRS', 'PRO;ADD_ATTRS', 'PRO'),
  SUCK_MP: { ...passive('SUCK_MP', 'CONEFFICIENT,PRO=1', 'PRO', 'TARGET_DAMAGE'), phases: ADJUSTING },

  // Buffs and casts.
  CAST_BUFF_CASTER_WEIGHT: {
    ...passive('CAST_BUFF_CASTER_WEIGHT', '', 'TARGET_DAMAGE'),
    content: (content) => {
      const pairs = groupsOf(content).slice(1).map(numbersOf);
      const column = (index: number): number[] => pairs.map((pair) => Math.trunc(pair[index] ?? 0));
      return {
        ...params('BUFF_ID')(content),
        WEIGHT_EXTRACTOR: WeightExtractor.buildFromArrays(column(0), column(1)),
      };
    },
  },
  HP_UNDER_2_DEBUFF: passive('DEBUFF_2_AND_RECOVER', 'HP_PER,SELECT_ID,CONEFFICIENT,MAX_MULTI', 'OWNER_HP_PER_UNDER'),
  PRO_CAST_BUFF_ENEMY_BREAK: {
    ...passive('BREAK_SKILL', 'PRO,MA_TYPE,CONEFFICIENT', 'PRO', 'CASTER_NOT_HAVE_IMMUNE_BREAK', 'MA_TYPE'),
    phases: BEFORE_DEFENCE,
  },
};
