import { MAP_TILE_WIDTH } from '#battle/view/map/BattleMapLayerType';
import { Drawing } from '../Drawing';
import { type Mote, many, type Show } from './Mote';

interface Weather {
  drawing: Drawing;
  count: number;
  /** How long one flake is seen, and how far it gets in that time. */
  seconds: number;
  way: readonly [x: number, y: number];
  /** The heights at which flakes appear. */
  between?: readonly [number, number];
  isTumbling?: boolean;
}

/** What drifts through the air above one tile of a landscape. */
function weather({ drawing, count, seconds, way, between = [-200, 460], isTumbling }: Weather): Show {
  const motes = many(count, (share, vary): Mote => {
    const x = (((share * count * 0.618) % 1) - 0.5) * MAP_TILE_WIDTH;
    const [y, size] = [vary(...between), vary(0.6, 1.3)];
    const tumble = isTumbling ? ({ turn: [vary(0, 360), vary(-500, 900)], tall: [1, vary(0.2, 0.6)] } as const) : {};
    const path = { x: [x, x + way[0] * size], y: [y, y + way[1] * size] } as const;
    return { drawing, at: share * seconds, life: seconds, ...path, size, ...tumble, pace: 'even', fade: [0.15, 0.2] };
  });
  return { loop: { round: seconds, motes } };
}

const leaf = (color: string) => new Drawing().blot('-14 0!, -2 -4, 14 0!, -2 4', color);
const mapleLeaf = () =>
  new Drawing().blot('0 -10!, 3 -3!, 10 -5!, 6 2!, 8 7!, 0 5!, -8 7!, -6 2!, -10 -5!, -3 -3!', '#d9532c');

/** By the id of the landscape. */
export const WEATHERS: Readonly<Record<string, () => Show>> = {
  dj: () => weather({ drawing: mapleLeaf(), count: 9, seconds: 5, way: [-220, -320], isTumbling: true }),
  zhulin: () => weather({ drawing: leaf('#6fa05c'), count: 8, seconds: 5, way: [-240, -300], isTumbling: true }),
  jiangnan: () =>
    weather({
      drawing: new Drawing().stroke('5 -30, 0 0, -5 30', 1.8, '#f4fafc', 0.7),
      count: 20,
      seconds: 0.7,
      way: [-70, -420],
    }),
  damo: () => {
    const gust = new Drawing()
      .stroke('-90 2, -20 -3, 40 2, 90 -2', 3, '#fbe6b8', 0.55)
      .dot(30, 9, 1.4, '#fbe6b8')
      .dot(-40, -9, 1.2, '#fbe6b8');
    return weather({ drawing: gust, count: 8, seconds: 1.6, way: [-520, 20], between: [-420, 60] });
  },
  xueling: () =>
    weather({
      drawing: new Drawing().glow(0, 0, 8, '#ffffff').dot(0, 0, 3, '#ffffff'),
      count: 20,
      seconds: 4,
      way: [-180, -330],
    }),
  jianzhong: () => {
    const firefly = new Drawing().glow(0, 0, 14, '#7ff0e0', 0.8).dot(0, 0, 2, '#f0fffc');
    return weather({ drawing: firefly, count: 10, seconds: 5, way: [40, 130], between: [-420, 0] });
  },
  yunhai: () => {
    const wisp = new Drawing().glow(0, 0, 60, '#ffffff', 0.5).stroke('-70 4, -20 -3, 30 3, 70 -2', 3, '#ffffff', 0.6);
    return weather({ drawing: wisp, count: 7, seconds: 6, way: [-260, 10], between: [-420, 260] });
  },
  moyuan: () => {
    const ember = new Drawing().glow(0, 0, 12, '#ff7a2c', 0.8).dot(0, 0, 2.4, '#ffe0a0');
    return weather({ drawing: ember, count: 18, seconds: 3, way: [70, 420], between: [-480, -60] });
  },
};
