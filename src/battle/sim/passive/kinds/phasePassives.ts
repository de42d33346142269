import { params } from '../PassiveParams';
import type { PassiveDefinitions } from '../passiveLeaves';

/** Passives that run at the phases that their row names. */
export const phasePassives: PassiveDefinitions = {
  SPLASH_DAMAGE: {
    content: params('PRO,SELECT_ID,CONEFFICIENT,EFFECT_PRO=0,MULTI=1'),
    conditions: ['TARGET_DAMAGE'],
    effect: 'SPLASH_DAMAGE',
  },
  SUCK_MP: {
    content: params('CONEFFICIENT,PRO=1'),
    conditions: ['PRO', 'TARGET_DAMAGE'],
    effect: 'SUCK_MP',
    phases: ['EFFECT_ADJUST', 'EFFECT_ADJUST_ENEMY'],
  },
};
