import { type SkillEditorEffectCfg, SkillEditorSkillCfg, SkillPosType } from '#battle/sim/data/SkillEditorConfig';
import { hit } from './effectRecords';

export interface Blow {
  /** The caster's animation, when it lets go, and when the caster is free again; ms. */
  move: readonly [action: string, releaseMs: number, endMs: number];
  isNear?: boolean;
  /** When damage is dealt, in ms after the release; in equal shares. */
  hitsMs: readonly number[];
  /** The skeleton and animation of the spark, and the sound, of each hit. */
  spark: readonly [res: string, action: string, sound: string];
  sing?: SkillEditorEffectCfg[];
  release?: SkillEditorEffectCfg[];
}

/** The spark of each hit is timed like its damage, so that it comes with the number. */
export function blow(id: string, { move, isNear, hitsMs, spark, sing, release }: Blow): SkillEditorSkillCfg {
  const [action, singTime, afterTime] = move;
  // Rounded up, so that the shares add up to the whole.
  const rate = Math.ceil(10000 / hitsMs.length) / 10000;
  return Object.assign(new SkillEditorSkillCfg(id), {
    action,
    skillPos: isNear ? SkillPosType.near : SkillPosType.stillness,
    singTime,
    hitTime: singTime,
    afterTime,
    multiDamage: hitsMs.map((playTime) => ({ rate, playTime })),
    effect_sing: sing ?? null,
    effect_release: release ?? null,
    effect_Effect: hitsMs.map((ms) => hit(spark[0], spark[1], ms, spark[2])),
  });
}

/** Effects that are played by their id, on one unit. */
export const shown = (id: string, ...effects: SkillEditorEffectCfg[]) =>
  Object.assign(new SkillEditorSkillCfg(id), { effect_sing: effects });
