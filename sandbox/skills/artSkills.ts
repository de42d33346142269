import { SHBattleConfig } from '#battle/sim/data/SHBattleConfig';
import {
  EffectLayerType,
  EffectPosType,
  type SkillEditorEffectCfg,
  type SkillEditorSkillCfg,
} from '#battle/sim/data/SkillEditorConfig';
import { MARTIAL_ARTS, type MartialArt } from '../tables/martialArts/martialArts';
import { ANGER_LOOK, ART_LOOKS, type ArtLook, STANCE_SHOWS } from './artLooks';
import { blow, shown } from './blow';
import { atTargets, caption, cutIn, onScreen, slowMotion, sound, wornBehind } from './effectRecords';

/** The companions' own skills borrow the look of these martial arts. */
const COMPANION_STYLES = { RAIN: 1, WATER: 2, TIGER: 3, SPEAR: 4, NEEDLES: 5, ICE: 6, SUN: 7, DRAGON: 24 };
/** How long before the last hit of a great art time slows down. */
const SLOW_LEAD_MS = 120;

const dusk = onScreen('fx_battle_signs', 'dusk', EffectLayerType.ScreenDown);
/** The night falls at once, so it is dark when the cut-in ends, for which all else stands still. */
const night = { ...dusk, action: 'night' };

interface Pomp {
  sing?: SkillEditorEffectCfg[];
  release?: SkillEditorEffectCfg[];
}

function art(id: string, look: ArtLook, pomp: Pomp = {}): SkillEditorSkillCfg {
  const res = `fx_art_${look.show}`;
  // Through a long series of hits the target has time to jump away.
  const pos = look.hitsMs.length > 3 ? EffectPosType.Role_Follow : EffectPosType.Role_UnStick;
  return blow(id, {
    ...look,
    spark: ['fx_battle_sparks', look.light, look.noise],
    sing: [wornBehind(res, 'sing'), ...(look.sing?.(res) ?? []), ...(pomp.sing ?? [])],
    release: [
      { ...atTargets(res, 'strike', look.layer), pos },
      ...(look.release?.(res) ?? []),
      ...(pomp.release ?? []),
    ],
  });
}

/** A companion's time runs while he is still making his entrance. */
function companionArt(id: string, look: ArtLook): SkillEditorSkillCfg {
  const [action, releaseMs, endMs] = look.move;
  const lateMs = releaseMs + SHBattleConfig.XIAKE_ENTER_TIME;
  // A hit that falls due after the end is never dealt.
  const lastHitMs = lateMs + Math.max(...look.hitsMs);
  return art(id, { ...look, move: [action, lateMs, Math.max(endMs, lastHitMs + 100)] });
}

/** An art that strikes nobody. */
function stance(id: string, res: string, action: string, afterTime: number): SkillEditorSkillCfg {
  const timing = { singTime: 300, hitTime: 300, afterTime, multiDamage: [{ rate: 1, playTime: 0 }] };
  return Object.assign(shown(id, wornBehind(res, 'sing')), { action, ...timing });
}

function lookOf(artId: number): ArtLook {
  const look = ART_LOOKS[artId];
  if (!look) throw new Error(`Sandbox: martial art ${artId} has no look`);
  return look;
}

function skillsOf({ id, type, isGreat, skill }: MartialArt): SkillEditorSkillCfg[] {
  const show = STANCE_SHOWS[id];
  if (show) {
    const res = `fx_art_${show}`;
    if (type === 'XIN_FA') return [stance(`MA_${id}`, res, 'buff', 850)];
    return [stance(`MA_${id}`, res, 'buff', 800), stance(`QG_${id}`, res, 'qinggong', 950)];
  }
  const look = lookOf(id);
  const pomp = {
    sing: [dusk, caption(`fx_words_${skill}`, 'animation', 374), sound('skill_great')],
    release: [slowMotion(Math.max(...look.hitsMs) - SLOW_LEAD_MS)],
  };
  return [art(`MA_${id}`, look, isGreat ? pomp : {}), companionArt(`XK_${id}`, look)];
}

/** Timing and look of the martial arts, of the companions' skills and of anger. */
export const ART_SKILLS: readonly SkillEditorSkillCfg[] = [
  ...MARTIAL_ARTS.flatMap(skillsOf),
  ...Object.entries(COMPANION_STYLES).map(([style, artId]) => companionArt(`XIAKE_${style}`, lookOf(artId))),
  art('ANGER', ANGER_LOOK, { sing: [night, sound('skill_great'), cutIn(`fx_art_${ANGER_LOOK.show}`)] }),
];
