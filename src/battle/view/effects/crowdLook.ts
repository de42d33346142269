import { clamp } from '#framework/core/numbers';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { EffectLayerType } from '../../sim/data/SkillEditorConfig';
import type { BattleRoom } from '../base/BattleRoom';
import type { EffectData } from './EffectData';

export interface EffectLook {
  readonly size: number;
  readonly alpha: number;
}

const PLAIN: EffectLook = { size: 1, alpha: 1 };
/** What is left of an effect among so many fighters; in a duel all of it. */
const CROWD = 10;
const HERO: EffectLook = { size: 0.78, alpha: 0.85 };
const OTHERS: EffectLook = { size: 0.5, alpha: 0.5 };
/** A loop on a body keeps its size, which is that of the body. */
const WORN: EffectLook = { size: 1, alpha: 0.3 };

/** How an effect is drawn, so that the fighters are seen through all that they do. */
export function crowdLook(room: BattleRoom, { cfg, caster }: EffectData): EffectLook {
  const { type, unitMgr } = room;
  if (!type.isCrowded || cfg.layer === EffectLayerType.ScreenUp || cfg.layer === EffectLayerType.ScreenDown)
    return PLAIN;
  let fighters = 0;
  unitMgr.forEach((unit) => {
    if (unit.visible && unit.type === BattleUnitType.PLAYER) fighters++;
  });
  const share = clamp((fighters - 2) / (CROWD - 2), 0, 1);
  const least = cfg.loop ? WORN : caster === unitMgr.attackPlayer ? HERO : OTHERS;
  return { size: 1 - (1 - least.size) * share, alpha: 1 - (1 - least.alpha) * share };
}
