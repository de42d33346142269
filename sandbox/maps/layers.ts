import { BattleMapLayerType, MAP_TILE_WIDTH } from '#battle/view/map/BattleMapLayerType';
import { fill, line } from '../art/Picture';
import { Ink, mix } from '../art/palette';
import { oval, polygon, times } from '../art/paths';
import type { MapLook, Props, Range } from './MapLook';
import { putMountain } from './mountains';
import { type Panorama, ROUND_WIDTH } from './Panorama';
import { leaf } from './strokes';

/** In the road's pictures: fighters stand between these two. */
const ROAD_TOP = 52;
const ROAD_BOTTOM = 268;

function putRange(panorama: Panorama, foot: number, { count, height, ...look }: Range, mist: string): void {
  const { brush } = panorama;
  // The high ones first, with lower ones before their feet.
  for (const [low, high] of [
    [0.75, 1],
    [0.4, 0.68],
  ] as const) {
    panorama.scatter(count, (x) =>
      putMountain(panorama, [x, foot], height * brush.between(low, high), { ...look, mist }),
    );
  }
}

function putProps(panorama: Panorama, props: Props, [top, bottom]: readonly [number, number], scale = 1): void {
  for (const [count, draw] of props) {
    panorama.scatter(count, (x) => {
      const size = scale * panorama.brush.between(0.88, 1.08);
      panorama.put(x, panorama.brush.between(top, bottom), draw(panorama), { scale: size });
    });
  }
}

/** The moon's dark seas as the naked eye sees them: two great ones that touch, and some small ones. */
const SEAS = [
  [-0.34, -0.3, 0.34, 0.26],
  [0.06, -0.42, 0.26, 0.2],
  [-0.5, 0.12, 0.2, 0.3],
  [0.42, -0.06, 0.2, 0.16],
  [0.18, 0.52, 0.16, 0.1],
] as const;

function seasOf(radius: number, color: string): string {
  return SEAS.map(([x, y, w, h]) => fill(oval(x * radius, y * radius, w * radius, h * radius), color, 0.5)).join('');
}

function paintSky(panorama: Panorama, look: MapLook): void {
  const { brush, height } = panorama;
  const { sky, mist, disc, cloud, ranges } = look;
  panorama.band(0, height, panorama.downwards([0.2, sky[0]], [0.58, sky[1]], [0.88, mist]));
  if (look.hasStars) {
    panorama.scatter(240, (x) => {
      panorama.put(
        x,
        brush.between(0, 700),
        fill(oval(0, 0, brush.between(0.7, 1.9)), '#fff', brush.between(0.3, 0.9)),
        { reach: 2 },
      );
    });
  }
  const halo = panorama.haze(disc.radius * 4.5, disc.radius * 4.5, disc.color, 0.42);
  const face = fill(oval(0, 0, disc.radius), disc.color) + (disc.seas ? seasOf(disc.radius, disc.seas) : '');
  panorama.put(520, 580, halo + face, { reach: disc.radius * 4.5 });
  panorama.scatter(16, (x) => {
    const streaks = times(4, (i) =>
      leaf(brush.between(-190, -60), i * 9, 0, brush.between(180, 340), brush.between(6, 15)),
    );
    panorama.put(x, brush.between(180, 700), panorama.haze(240, 46, cloud, 0.45) + fill(streaks, cloud, 0.45), {
      reach: 300,
    });
  });
  putRange(panorama, height - 70, ranges[0], mist);
  panorama.band(height - 72, height, mist);
  putRange(panorama, height - 30, ranges[1], mist);
  panorama.scatter(7, (x) => panorama.put(x, height - brush.between(110, 230), panorama.haze(260, 26, mist, 0.8)));
}

function paintHills(panorama: Panorama, { ranges, mist, distant, ground }: MapLook): void {
  const { height } = panorama;
  putRange(panorama, height - 44, ranges[2], mist);
  panorama.band(height - 70, height, panorama.downwards([0, mist], [0.6, mix(mist, ground[0], 0.6)]), 3);
  putProps(panorama, distant, [height - 68, height - 54], 0.42);
  panorama.band(height - 130, height - 30, panorama.downwards([0, mist, 0], [0.7, mist, 0.45], [1, mist, 0]));
}

function paintRoad(panorama: Panorama, { ground, road, water, litter, mist }: MapLook): void {
  const { brush, height } = panorama;
  const dark = mix(road.color, Ink.ink, 0.4);
  const light = mix(road.color, '#ffffff', 0.35);
  panorama.band(8, height, panorama.downwards([0, mix(ground[0], mist, 0.35)], [0.1, ground[0]], [1, ground[1]]), 5);
  if (water) {
    panorama.band(
      ROAD_BOTTOM,
      height,
      panorama.downwards([0, mix(water, Ink.ink, 0.35)], [0.3, water], [1, ground[1]]),
    );
    panorama.scatter(70, (x) => {
      panorama.put(
        x,
        brush.between(ROAD_BOTTOM + 44, height),
        fill(leaf(-60, 0, 0, brush.between(50, 150), 2), mist, 0.45),
      );
    });
  }
  const paint = panorama.downwards([0, mix(road.color, mist, 0.3)], [0.5, road.color], [1, mix(road.color, dark, 0.3)]);
  if (road.kind === 'paved') paintPavement(panorama, paint, dark, light);
  else {
    panorama.band(ROAD_TOP - 5, ROAD_BOTTOM + 9, mix(road.color, ground[0], 0.55), 9, 16);
    panorama.band(ROAD_TOP + 4, ROAD_BOTTOM - 8, paint, 7, 14);
    const isDrifted = road.kind === 'drifted';
    panorama.scatter(isDrifted ? 130 : 90, (x) => {
      const y = brush.between(ROAD_TOP + 14, isDrifted ? height - 60 : ROAD_BOTTOM - 20);
      const [length, bend] = [brush.between(50, 150) * (0.6 + y / 300), isDrifted ? -12 : 2];
      const mark = (lift: number) => leaf(-length / 2, lift, 0, length, 2 + y / 70, bend);
      panorama.put(x, y, fill(mark(0), dark, 0.16) + fill(mark(-4), light, 0.35));
    });
    panorama.scatter(isDrifted ? 0 : 80, (x) => {
      const size = brush.between(2, 6);
      const pebble = fill(oval(1, 1.5, size, size * 0.5), dark, 0.5) + fill(oval(0, 0, size, size * 0.5), light);
      panorama.put(x, brush.between(ROAD_TOP + 10, ROAD_BOTTOM - 10), pebble, { reach: 8 });
    });
  }
  if (!water) putProps(panorama, litter, [ROAD_BOTTOM + 26, ROAD_BOTTOM + 70]);
  putProps(panorama, litter, [ROAD_BOTTOM + 80, height - 60], 1.3);
}

/** Rows of slabs that grow towards the front, above a wall of the same stone. */
function paintPavement(panorama: Panorama, paint: string, dark: string, light: string): void {
  const { brush } = panorama;
  panorama.band(ROAD_BOTTOM, ROAD_BOTTOM + 30, dark);
  panorama.band(ROAD_TOP - 14, ROAD_BOTTOM, paint);
  let top = ROAD_TOP - 14;
  for (const [row, deep] of [22, 28, 34, 41, 48, 57].entries()) {
    const count = 26 - row * 2;
    const wide = ROUND_WIDTH / count;
    for (let i = 0; i < count; i++) {
      const slab = polygon([
        [2, 1],
        [wide - 1, 1],
        [wide - 1 - deep * 0.3, deep - 1],
        [2 - deep * 0.3, deep - 1],
      ]);
      const tone = fill(slab, brush.pick([dark, light]), brush.between(0.02, 0.2));
      panorama.put((i + (row % 2) * 0.5) * wide, top, tone + line(slab, dark, 1.2, 0.35), { reach: wide + 20 });
    }
    top += deep;
  }
  panorama.band(ROAD_BOTTOM - 1, ROAD_BOTTOM + 4, light);
  panorama.scatter(26, (x) => panorama.put(x, ROAD_BOTTOM + 5, line('M0 0v24', Ink.ink, 1.5, 0.4), { reach: 2 }));
}

function paintRoadside(panorama: Panorama, { roadside, landmark }: MapLook): void {
  if (landmark) panorama.reserve(MAP_TILE_WIDTH / 2, 380);
  roadside.forEach((props, i) => {
    const foot = panorama.height - 50 + (i / roadside.length) * 24;
    putProps(panorama, [props], [foot, foot + 3]);
  });
  if (landmark) panorama.put(MAP_TILE_WIDTH / 2, panorama.height - 34, landmark, { reach: 400 });
}

function paintForeground(panorama: Panorama, { bank, foreground }: MapLook): void {
  putProps(panorama, foreground, [205, 240], 1.15);
  panorama.band(196, panorama.height, panorama.downwards([0, bank], [0.6, mix(bank, '#101014', 0.6)]), 16);
}

/** How high the pictures of each layer are, and who paints them. */
export const LAYERS = [
  { layer: BattleMapLayerType.BG, height: 1040, paint: paintSky },
  { layer: BattleMapLayerType.BACK, height: 400, paint: paintHills },
  { layer: BattleMapLayerType.ROAD, height: 520, paint: paintRoad },
  { layer: BattleMapLayerType.ITEM, height: 620, paint: paintRoadside },
  { layer: BattleMapLayerType.BEFORE, height: 600, paint: paintForeground },
] as const;
