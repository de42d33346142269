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
/** With this many fighters, effects are reduced to the looks below. In a duel they are unchanged. */
const CROWD = 10;
const HERO: EffectLook = { size: 0.78, alpha: 0.85 };
const OTHERS: EffectLook = { size: 0.5, alpha: 0.5 };
/** A looping effect on a body keeps its size to fit it. */
const WORN: EffectLook = { size: 1, alpha: 0.3 };

/** Size and opacity of an effect, so that it doesn't hide the fighters. */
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
