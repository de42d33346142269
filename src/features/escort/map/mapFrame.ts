import { Look, TypeSize } from '#ui/layout/look';
import type { Pieces } from '#ui/layout/Piece';
import { backed, box, column, countdown, image, view } from '#ui/layout/pieces';
import { CartProgress } from './CartProgress';

// A map lies between a head and a foot of lacquer, on which everything stands that the player reads and presses.

/** Below a scene's title: what the player reads of the day. */
export const HEAD_STRIP = { x: 0, wtop: 96, w: 720, picture: 'map_head' } as const;
export const ON_STRIP = { color: Look.paper, size: TypeSize.small } as const;
/** The height of the strip with the way of the player's cart, which comes and goes. */
const WAY = 128;

/** What stands at the foot of a map, on a ground of its own. */
export const mapFoot = <C extends Pieces>(h: number, children: C) =>
  backed(column({ wcenterX: 0, wbottom: 0, w: 720, h, gap: 4, pad: [20, 16, 0, 16] }, children), 'map_foot');

/** On top of a foot of that height: how far the player's cart has come. `time` is its `arrivalTime`. */
export const wayStrip = <C extends Pieces>(foot: number, time: C) =>
  backed(
    box(
      { wcenterX: 0, wbottom: foot - 6, w: 720, h: WAY },
      { ...time, wayView: view(() => CartProgress, { x: 0, y: 18 }) },
    ),
    'map_way',
  );

export const arrivalTime = () => countdown('$1后到达', { x: 0, y: -34, size: TypeSize.small });

/** The foot goes on to the edge of a screen whose home bar takes some of it. */
export const belowFoot = () => image('ui_lacquer', { wcenterX: 0, wbottom: -160, w: 720, h: 164, stretch: true });

/** Where the map ends. */
export const mapEnd = (foot: number, hasWay: boolean): number => foot - 6 + (hasWay ? WAY - 6 : 0);
