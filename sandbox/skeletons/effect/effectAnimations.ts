import { mix, QUALITY_COLORS } from '../../art/palette';
import type { EffectPhase } from './effectMotion';

/** The colour of a quality as it glows, without the "#". */
export const lightOf = (quality: number) => mix(QUALITY_COLORS[quality] as string, '#ffe9c0', 0.2).slice(1);

/** Colours that animations and skeletons are named after. */
export const COLORS: Readonly<Record<string, string>> = {
  lv: lightOf(1),
  liu: lightOf(1),
  lan: lightOf(2),
  zi: lightOf(3),
  cheng: lightOf(4),
  huang: lightOf(4),
  hong: lightOf(5),
  jin: lightOf(6),
  cai: lightOf(6),
};

/** What every effect can do. The first is what plays when the game asks for none by name. */
const COMMON =
  'animation animation1 animation2 enter enter1 enter2 enter_up enter_down loop loop1 loop2 loop_up loop_down exit idle';

/**
 * Further animations that the game asks of single skeletons, by a part of their name. Whoever asks for
 * another one adds it here.
 */
const FURTHER: readonly (readonly [skeleton: RegExp, animations: string])[] = [
  [/zhuanchang/, 'anim6'],
  [/peiyang/, 'loop_bg1 loop_bg2 baoshi'],
  [/liandanlu/, 'enter_dakai loop_dakai enter_guanbi loop_guanbi'],
  [/xinbangpai|duikang|pipei/, 'up down down1 down2 left right'],
  [/liupai|xilian/, 'jihuo xuangqian hecheng hecheng2'],
  [/anniu|zhuangbei/, 'anniu anniu1 enter1_up jihuo'],
  [/zhenfa/, 'enter1_up'],
  [/lock|suo/, 'cavernlock cavernunlock'],
  [/banner/, 'dakai guanbi'],
  [/dan|fuhua/, 'daiji fuhua'],
  [/shaizi|shazi/, '1 2 3 4 5 6'],
  [/wuxue|gongfa/, 'animation4'],
  [/kanjia/, 'up down'],
  [/chuangjue_bg/, 'yezi'],
];

/** Part of a landscape: whatever it plays goes on. */
const STEADY = /^xinbangpai$/;
/** Effects that turn fast while they stay: the player waits for some of their rounds. */
const HURRIED = /pipei$/;

const QUALITY = /pinzhi|pzk|kpz|card|zhaoshi|effect/;

export interface EffectAnimation {
  phase: EffectPhase;
  color?: string;
}

export function effectAnimations(skeleton: string, isBurst: boolean): Record<string, EffectAnimation> {
  const further = FURTHER.filter(([name]) => name.test(skeleton)).map(([, animations]) => animations);
  const found: Record<string, EffectAnimation> = {};
  for (const name of [COMMON, ...further].join(' ').split(' ')) {
    const phase = STEADY.test(skeleton) ? 'stay' : phaseOf(name, isBurst);
    found[name] = { phase: phase === 'stay' && HURRIED.test(skeleton) ? 'whirl' : phase };
  }
  if (!QUALITY.test(skeleton)) return found;
  for (const [name, color] of Object.entries(COLORS)) {
    for (const part of ['', '_loop', '_enter_up', '_loop_up', '_loop_down', '_up', '_down']) {
      found[name + part] = { phase: phaseOf(part || 'loop', isBurst), color };
    }
  }
  return found;
}

function phaseOf(name: string, isBurst: boolean): EffectPhase {
  if (name === 'anim6') return 'cover';
  if (/exit|guanbi$|unlock/.test(name) && !name.startsWith('loop')) return 'vanish';
  if (/loop|idle|lock|daiji|fuhua|baoshi|yezi/.test(name)) return 'stay';
  // "animation" is the only one of most effects: bursts play it once, the others go on with it.
  if (isBurst) return 'burst';
  return name.startsWith('animation') ? 'stay' : 'appear';
}
