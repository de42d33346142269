import type { AnimationJson } from '#engine/spine/SkeletonJson';
import { layersOf } from '../../art/artCards';
import { along, animateBones, wave } from '../animateBones';
import { Drawing } from '../Drawing';
import { Rig } from '../Rig';

/** What is wider is drawn smaller, to fit the page, and enlarged by its bone. */
const WIDEST = 480;
const MOTES = Array.from({ length: 10 }, (_, i) => i);
const MOTE_RISE = 120;

const square = (x: number, y: number, half: number) => `${x - half} ${y - half}!, ${x + half} ${y + half}!`;

/** A painting that lives: its emblem hovers ("loop") and now and then swells ("enter"), and lights rise before it. */
export function createLivingArt(painting: string): Rig {
  const { width, height, backdrop, emblem, focus, reach, light } = layersOf(painting);
  const shrink = Math.min(1, WIDEST / width);
  const [x, y] = [focus.x * shrink, focus.y * shrink];
  const pasted = (svg: string, within: string) =>
    new Drawing().paste(`<g transform="scale(${shrink})">${svg}</g>`, within);
  const rig = new Rig((width * shrink) / 2, (height * shrink) / 2)
    .enlarge(1 / shrink)
    .bone('aura', 'root', x, y)
    .bone('emblem', 'root', x, y)
    .part('backdrop', 'root', pasted(backdrop, `0 0!, ${width * shrink} ${height * shrink}!`))
    .part('aura', 'aura', new Drawing().glow(x, y, reach * shrink, light, 0.7))
    .part('emblem', 'emblem', pasted(emblem, square(x, y, reach * shrink)));
  for (const i of MOTES) {
    const [left, top] = [(0.12 + ((i * 0.37) % 0.76)) * width * shrink, (0.45 + (i % 4) * 0.1) * height * shrink];
    rig.bone(`mote${i}`, 'root', left, top);
    rig.part(`mote${i}`, `mote${i}`, new Drawing().glow(left, top, 10, light).dot(left, top, 2.4, '#fff'));
  }
  rig.animations.loop = motion(0);
  rig.animations.enter = motion(0.16);
  return rig;
}

/** Both clips end as they begin, so that either may follow the other. */
function motion(swell: number): AnimationJson {
  return animateBones({
    duration: 3,
    move(share) {
      const surge = along(share, [0, 0], [0.15, 1], [0.5, 0], [1, 0]);
      const motes = MOTES.map((i) => {
        const way = (share + i / MOTES.length) % 1;
        return [`mote${i}`, { y: MOTE_RISE * way, size: Math.sin(Math.PI * way) }];
      });
      return {
        emblem: { y: 5 * wave(share), turn: 2 * wave(share, 0.25), size: 1 + swell * surge },
        aura: { size: 0.9 + 0.08 * wave(share, 0, 2) + swell * surge },
        ...Object.fromEntries(motes),
      };
    },
  });
}
