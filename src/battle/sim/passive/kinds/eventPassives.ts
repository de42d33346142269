import { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { SHUnit } from '../../unit/SHUnit';
import { params } from '../PassiveParams';
import type { PassiveDefinitions } from '../passiveLeaves';

/** Passives that answer scene events. */
export const eventPassives: PassiveDefinitions = {
  BACK_MP: {
    content: params('PRO,CONEFFICIENT'),
    conditions: ['PRO'],
    effect: 'BACK_MP',
    events: {
      COST_MP: ({ owner }, unit: SHUnit, spent: number) => {
        if (unit !== owner) return undefined;
        const context = new SHBattleContext();
        context.addTempInfo(owner, SHTempInfoKey.COST_MP, spent);
        return { context };
      },
    },
  },
};
