import { MAP_PICTURE_COUNT, MAP_TILE_WIDTH } from '#battle/view/map/BattleMapLayerType';
import { Brush, n } from '../art/Brush';
import type { Picture } from '../art/Picture';
import { packLeaves } from './strokes';

export const ROUND_WIDTH = MAP_PICTURE_COUNT * MAP_TILE_WIDTH;

interface Placing {
  scale?: number;
  /** How far the thing reaches to either side, before it is scaled. */
  reach?: number;
  opacity?: number;
}

interface Thing {
  left: number;
  right: number;
  svg: string;
}

type Stop = readonly [at: number, color: string, opacity?: number];

/** One layer of a landscape, painted as a band whose ends meet, and cut into tiles. y runs downwards. */
export class Panorama {
  readonly brush: Brush;
  private readonly things: Thing[] = [];
  private reserved = { left: 0, right: 0 };
  private readonly gradients = new Map<string, string>();

  constructor(
    name: string,
    readonly height: number,
  ) {
    this.brush = new Brush(name);
  }

  /** Something that was drawn around (0, 0), in front of all that is there. */
  put(x: number, y: number, svg: string, { scale = 1, reach = 260, opacity = 1 }: Placing = {}): void {
    const half = reach * Math.abs(scale);
    const drawn = packLeaves(svg);
    for (const at of [x - ROUND_WIDTH, x, x + ROUND_WIDTH]) {
      const place = `translate(${n(at)} ${n(y)}) scale(${scale.toFixed(2)} ${Math.abs(scale).toFixed(2)})`;
      const veil = opacity < 1 ? ` opacity="${opacity}"` : '';
      this.things.push({ left: at - half, right: at + half, svg: `<g transform="${place}"${veil}>${drawn}</g>` });
    }
  }

  /** From now on nothing is scattered here. */
  reserve(x: number, reach: number): void {
    this.reserved = { left: x - reach, right: x + reach };
  }

  /** `count` places along the whole band, unevenly apart. */
  scatter(count: number, put: (x: number) => void): void {
    const start = this.brush.random();
    for (let i = 0; i < count; i++) {
      const x = (((i + start + this.brush.between(-0.4, 0.4) + count) % count) / count) * ROUND_WIDTH;
      if (x <= this.reserved.left || x >= this.reserved.right) put(x);
    }
  }

  /** Across the whole width; the edges waver by as many units. */
  band(top: number, bottom: number, paint: string, waverTop = 0, waverBottom = 0): void {
    const points = [...this.edge(top, waverTop), ...this.edge(bottom, waverBottom).reverse()];
    this.things.push({ left: 0, right: ROUND_WIDTH, svg: `<path d="M${points.join('L')}Z" fill="${paint}"/>` });
  }

  /** A paint that changes from the top of a shape to its bottom. */
  downwards(...stops: Stop[]): string {
    return this.gradient('linearGradient', ' x2="0" y2="1"', stops);
  }

  /** Light or mist that fades out from its middle. */
  haze(width: number, height: number, color: string, opacity: number): string {
    const stops: Stop[] = [
      [0, color, opacity],
      [0.5, color, opacity * 0.5],
      [1, color, 0],
    ];
    return `<ellipse rx="${n(width)}" ry="${n(height)}" fill="${this.gradient('radialGradient', '', stops)}"/>`;
  }

  /** Numbered from 1. */
  tile(number: number): Picture {
    const left = (number - 1) * MAP_TILE_WIDTH;
    const seen = this.things.filter((thing) => thing.right > left && thing.left < left + MAP_TILE_WIDTH);
    const defs = `<defs>${[...this.gradients.values()].join('')}</defs>`;
    const body = `${defs}<g transform="translate(${-left} 0)">${seen.map(({ svg }) => svg).join('')}</g>`;
    return { width: MAP_TILE_WIDTH, height: this.height, body };
  }

  private edge(y: number, waver: number): string[] {
    const waves = [3, 7, 17, 41].map((times) => ({ times, shift: this.brush.between(0, 6.28) }));
    const steps = waver ? 150 : 1;
    return Array.from({ length: steps + 1 }, (_, i) => {
      const turn = (i / steps) * 2 * Math.PI;
      const off = waves.reduce((sum, { times, shift }, k) => sum + Math.sin(turn * times + shift) / (k + 1.6), 0);
      return `${n((i / steps) * ROUND_WIDTH)} ${n(y + off * waver)}`;
    });
  }

  private gradient(kind: string, direction: string, stops: readonly Stop[]): string {
    const id = `${kind[0]}${stops.flat().join('_').replace(/[#.]/g, '')}`;
    const marks = stops.map(([at, color, opacity = 1]) => {
      return `<stop offset="${at}" stop-color="${color}" stop-opacity="${opacity}"/>`;
    });
    this.gradients.set(id, `<${kind} id="${id}"${direction}>${marks.join('')}</${kind}>`);
    return `url(#${id})`;
  }
}
