import { qualityIn } from '../../art/qualities';
import { Rig } from '../Rig';
import { COLORS, effectAnimations, lightOf } from './effectAnimations';
import { effectMotion } from './effectMotion';
import { effectOf } from './effects';

const GOLDEN = 'f0b440ff';

/** The skeleton of an effect; its name decides what it shows. */
export function createEffect(name: string): Rig {
  const { parts, isBurst = false } = effectOf(name);
  const color = COLORS[/_([a-z]+)$/.exec(name)?.[1] ?? ''] ?? (/pz|quality/.test(name) && lightOf(qualityIn(name)));
  const light = color ? `${color}ff` : GOLDEN;
  const rig = new Rig();
  parts.forEach(({ drawing, isLight, size }, i) => {
    const { left, top, right, bottom } = drawing.box;
    rig.bone(`part${i}`, 'root', (left + right) / 2, (top + bottom) / 2, size);
    rig.slot(`part${i}`, `part${i}`, { attachment: 'picture', ...(isLight ? { color: light } : {}) });
    rig.picture(`part${i}`, 'picture', drawing);
  });
  for (const [animation, { phase, color }] of Object.entries(effectAnimations(name, isBurst))) {
    rig.animations[animation] = effectMotion(parts, phase, color);
  }
  return rig;
}
