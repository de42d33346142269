/** A point of an outline. Lines pass smoothly through it, unless it is marked as a corner. */
export type Spot = readonly [x: number, y: number, isCorner?: 1];

/** Points as a list, or as text: "0 0, 10 4!, 20 0", with a corner at (10, 4). */
export type Outline = string | readonly Spot[];

export const INK = '#2b2622';

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

let lastId = 0;

/**
 * One part of a figure, painted with brush and ink. All parts of a figure are drawn in one common space:
 * x to the right, y downwards, the ground at 0, in the units of the game.
 */
export class Drawing {
  readonly box: Box = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  private readonly pieces: string[] = [];
  private clip = '';

  /** Everything is drawn as many units farther right and down. */
  constructor(
    private readonly x = 0,
    private readonly y = 0,
  ) {}

  get svg(): string {
    return this.pieces.join('');
  }

  /**
   * A filled form with an ink outline. The fill sits a little to the upper left of the ink, so that the
   * line swells and thins like a brush stroke.
   */
  form(outline: Outline, fill: string, line = 1.6, shift = 0.22): this {
    const spots = this.place(outline);
    const path = pathOf(spots);
    const id = `c${++lastId}`;
    this.grow(spots, line + 1);
    this.pieces.push(
      `<path d="${path}" fill="${INK}" stroke="${INK}" stroke-width="${line}" stroke-linejoin="round"/>`,
      `<clipPath id="${id}"><path d="${path}"/></clipPath>`,
      `<path d="${path}" fill="${fill}" transform="translate(${-shift * line} ${-shift * line})" clip-path="url(#${id})"/>`,
    );
    this.clip = id;
    return this;
  }

  /** Thin colour inside the last form, such as a shadow or a lining. */
  wash(outline: Outline, color: string, opacity = 0.35): this {
    const path = pathOf(this.place(outline));
    this.pieces.push(`<path d="${path}" fill="${color}" opacity="${opacity}" clip-path="url(#${this.clip})"/>`);
    return this;
  }

  /** Colour without an outline, outside every form. */
  blot(outline: Outline, color: string, opacity = 1): this {
    const spots = this.place(outline);
    this.grow(spots, 1);
    this.pieces.push(`<path d="${pathOf(spots)}" fill="${color}" opacity="${opacity}"/>`);
    return this;
  }

  /** A brush stroke that swells in the middle and ends in points. */
  stroke(outline: Outline, width: number, color = INK, opacity = 1): this {
    const spots = this.place(outline);
    const line = sample(spots);
    const left: Spot[] = [];
    const right: Spot[] = [];
    line.forEach(([x, y], i) => {
      const [x0, y0] = line[Math.max(0, i - 1)];
      const [x1, y1] = line[Math.min(line.length - 1, i + 1)];
      const length = Math.hypot(x1 - x0, y1 - y0) || 1;
      const half = (width / 2) * Math.sin(Math.PI * (0.04 + 0.92 * (i / (line.length - 1)))) ** 0.7;
      left.push([x - ((y1 - y0) / length) * half, y + ((x1 - x0) / length) * half]);
      right.unshift([x + ((y1 - y0) / length) * half, y - ((x1 - x0) / length) * half]);
    });
    this.grow(spots, width);
    const path = [...left, ...right].map(([x, y], i) => `${i ? 'L' : 'M'}${fixed(x)} ${fixed(y)}`).join('');
    this.pieces.push(`<path d="${path}Z" fill="${color}" opacity="${opacity}"/>`);
    return this;
  }

  /** Keeps room, so that several drawings of one part are equally large. */
  reserve(outline: Outline): this {
    this.grow(this.place(outline), 0);
    return this;
  }

  dot(x: number, y: number, radius: number, color = INK, opacity = 1): this {
    this.grow(this.place([[x, y]]), radius);
    this.pieces.push(
      `<circle cx="${x + this.x}" cy="${y + this.y}" r="${radius}" fill="${color}" opacity="${opacity}"/>`,
    );
    return this;
  }

  /** Something drawn elsewhere, as SVG elements that lie within the outline. */
  paste(svg: string, within: Outline): this {
    this.pieces.push(`<g transform="translate(${this.x} ${this.y})">${svg}</g>`);
    return this.reserve(within);
  }

  /** Light that fades out from the middle. */
  glow(x: number, y: number, radius: number, color: string, opacity = 1): this {
    const id = `g${++lastId}`;
    this.grow(this.place([[x, y]]), radius);
    this.pieces.push(
      `<radialGradient id="${id}"><stop offset="0" stop-color="${color}" stop-opacity="${opacity}"/>`,
      `<stop offset=".45" stop-color="${color}" stop-opacity="${opacity * 0.45}"/>`,
      `<stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`,
      `<circle cx="${x + this.x}" cy="${y + this.y}" r="${radius}" fill="url(#${id})"/>`,
    );
    return this;
  }

  private place(outline: Outline): Spot[] {
    const spots = typeof outline === 'string' ? outline.split(', ').map(readSpot) : outline;
    return spots.map(([x, y, corner]) => [x + this.x, y + this.y, corner]);
  }

  private grow(spots: readonly Spot[], margin: number): void {
    for (const [x, y] of sample(spots)) {
      this.box.left = Math.min(this.box.left, x - margin);
      this.box.right = Math.max(this.box.right, x + margin);
      this.box.top = Math.min(this.box.top, y - margin);
      this.box.bottom = Math.max(this.box.bottom, y + margin);
    }
  }
}

function readSpot(text: string): Spot {
  const [x, y] = text.split(' ').map(Number.parseFloat) as [number, number];
  return text.endsWith('!') ? [x, y, 1] : [x, y];
}

/** One decimal is enough, as a figure's sheet has two pixels for each unit. */
const fixed = (value: number) => Math.round(value * 10) / 10;

/** The control points of the smooth line from one spot to the next; a corner takes no account of its far neighbour. */
function controls(before: Spot, from: Spot, to: Spot, after: Spot): [number, number, number, number] {
  const start = from[2] ? [to[0] - from[0], to[1] - from[1]] : [(to[0] - before[0]) / 2, (to[1] - before[1]) / 2];
  const end = to[2] ? [to[0] - from[0], to[1] - from[1]] : [(after[0] - from[0]) / 2, (after[1] - from[1]) / 2];
  return [from[0] + start[0] / 3, from[1] + start[1] / 3, to[0] - end[0] / 3, to[1] - end[1] / 3];
}

function eachPiece(
  spots: readonly Spot[],
  isClosed: boolean,
  visit: (from: Spot, to: Spot, c: [number, number, number, number]) => void,
): void {
  const count = spots.length;
  const at = (i: number) => (isClosed ? spots[(i + count) % count] : spots[Math.max(0, Math.min(count - 1, i))]);
  for (let i = 0; i < (isClosed ? count : count - 1); i++) {
    visit(at(i), at(i + 1), controls(at(i - 1), at(i), at(i + 1), at(i + 2)));
  }
}

function pathOf(spots: readonly Spot[]): string {
  const [x, y] = spots[0];
  let path = `M${fixed(x)} ${fixed(y)}`;
  eachPiece(spots, true, (_, to, c) => {
    path += `C${c.map(fixed).join(' ')} ${fixed(to[0])} ${fixed(to[1])}`;
  });
  return `${path}Z`;
}

/** Points close together along the smooth line. */
function sample(spots: readonly Spot[]): Spot[] {
  if (spots.length < 2) return [...spots];
  const points: Spot[] = [spots[0]];
  eachPiece(spots, false, (from, to, [x1, y1, x2, y2]) => {
    for (let step = 1; step <= 8; step++) {
      const t = step / 8;
      const r = 1 - t;
      const mix = (a: number, b: number, c: number, d: number) =>
        r * r * r * a + 3 * r * r * t * b + 3 * r * t * t * c + t * t * t * d;
      points.push([mix(from[0], x1, x2, to[0]), mix(from[1], y1, y2, to[1])]);
    }
  });
  return points;
}
