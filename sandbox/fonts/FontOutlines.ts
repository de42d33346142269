import { inflateSync } from 'node:zlib';

interface Point {
  x: number;
  y: number;
  isOnCurve: boolean;
}

const ON_CURVE = 1;
const REPEATED = 8;
/** How a sign's points are stored: as steps to the right and upwards, and with bits that tell how each is written. */
const AXES = { x: { isShort: 2, isSame: 16 }, y: { isShort: 4, isSame: 32 } };

/** The outlines of the signs of a WOFF font, so that pictures can hold words in it. Composed signs are left out. */
export class FontOutlines {
  private readonly unitsPerEm: number;
  private readonly hasLongOffsets: boolean;
  private readonly glyphs: Buffer;
  private readonly offsets: Buffer;
  private readonly advances: Buffer;
  private readonly advanceCount: number;
  private readonly signs: Buffer;

  constructor(private readonly file: Buffer) {
    const head = this.table('head');
    this.unitsPerEm = head.readUInt16BE(18);
    this.hasLongOffsets = head.readUInt16BE(50) === 1;
    this.glyphs = this.table('glyf');
    this.offsets = this.table('loca');
    this.advances = this.table('hmtx');
    this.advanceCount = this.table('hhea').readUInt16BE(34);
    this.signs = segmentsOf(this.table('cmap'));
  }

  /** The words as the data of an SVG path that begins at (0, 0) on their base line, and their width. */
  write(text: string, size: number): { path: string; width: number } {
    const scale = size / this.unitsPerEm;
    let width = 0;
    let path = '';
    for (const sign of text) {
      const glyph = glyphIn(this.signs, sign.codePointAt(0) as number);
      for (const contour of this.contoursOf(glyph)) path += pathOf(contour, scale, width);
      width += this.advances.readUInt16BE(Math.min(glyph, this.advanceCount - 1) * 4) * scale;
    }
    return { path, width };
  }

  private table(tag: string): Buffer {
    const { file } = this;
    for (let at = 44; at < 44 + file.readUInt16BE(12) * 20; at += 20) {
      if (file.toString('latin1', at, at + 4) !== tag) continue;
      const [offset, packed, length] = [4, 8, 12].map((field) => file.readUInt32BE(at + field)) as [
        number,
        number,
        number,
      ];
      const bytes = file.subarray(offset, offset + packed);
      return packed < length ? inflateSync(bytes) : bytes;
    }
    throw new Error(`The font has no table "${tag}"`);
  }

  private contoursOf(glyph: number): Point[][] {
    const [from, to] = [glyph, glyph + 1].map((index) =>
      this.hasLongOffsets ? this.offsets.readUInt32BE(index * 4) : this.offsets.readUInt16BE(index * 2) * 2,
    ) as [number, number];
    const data = this.glyphs.subarray(from, to);
    const count = data.length ? data.readInt16BE(0) : 0;
    if (count <= 0) return [];
    const ends = Array.from({ length: count }, (_, i) => data.readUInt16BE(10 + i * 2));
    const points = readPoints(data, 12 + count * 2 + data.readUInt16BE(10 + count * 2), (ends.at(-1) as number) + 1);
    return ends.map((end, i) => points.slice(i ? ends[i - 1] + 1 : 0, end + 1));
  }
}

/** The number of a sign's glyph; 0 when the font lacks it. */
export function glyphIn(signs: Buffer, code: number): number {
  const half = signs.readUInt16BE(6);
  for (let end = 14; end < 14 + half; end += 2) {
    if (signs.readUInt16BE(end) < code) continue;
    const start = signs.readUInt16BE(end + half + 2);
    if (start > code) return 0;
    const delta = signs.readUInt16BE(end + half * 2 + 2);
    const at = end + half * 3 + 2;
    const range = signs.readUInt16BE(at);
    const glyph = range ? signs.readUInt16BE(at + range + (code - start) * 2) : code;
    return (glyph + delta) & 0xffff;
  }
  return 0;
}

/** The part of the table of signs that holds the common ones. */
export function segmentsOf(cmap: Buffer): Buffer {
  for (let i = 0; i < cmap.readUInt16BE(2); i++) {
    const part = cmap.subarray(cmap.readUInt32BE(4 + i * 8 + 4));
    if (part.readUInt16BE(0) === 4) return part;
  }
  throw new Error('The font has no table of common signs');
}

function readPoints(data: Buffer, start: number, count: number): Point[] {
  let at = start;
  const flags: number[] = [];
  while (flags.length < count) {
    const flag = data.readUInt8(at++);
    const times = flag & REPEATED ? data.readUInt8(at++) + 1 : 1;
    for (let i = 0; i < times; i++) flags.push(flag);
  }
  const read = ({ isShort, isSame }: { isShort: number; isSame: number }) => {
    let value = 0;
    return flags.map((flag) => {
      if (flag & isShort) value += flag & isSame ? data.readUInt8(at++) : -data.readUInt8(at++);
      else if (!(flag & isSame)) {
        value += data.readInt16BE(at);
        at += 2;
      }
      return value;
    });
  };
  const xs = read(AXES.x);
  const ys = read(AXES.y);
  return flags.map((flag, i) => ({ x: xs[i], y: ys[i], isOnCurve: (flag & ON_CURVE) !== 0 }));
}

/** Between two points off the curve lies one on it. */
function pathOf(contour: readonly Point[], scale: number, left: number): string {
  const put = (x: number, y: number) => `${(left + x * scale).toFixed(1)} ${(-y * scale).toFixed(1)}`;
  const first = contour.findIndex((point) => point.isOnCurve);
  const points = [...contour.slice(first), ...contour.slice(0, first + 1)];
  let path = '';
  let control: Point | undefined;
  for (const point of points) {
    if (!path) path = `M${put(point.x, point.y)}`;
    else if (point.isOnCurve) {
      path += control ? `Q${put(control.x, control.y)} ${put(point.x, point.y)}` : `L${put(point.x, point.y)}`;
      control = undefined;
    } else {
      if (control) {
        path += `Q${put(control.x, control.y)} ${put((control.x + point.x) / 2, (control.y + point.y) / 2)}`;
      }
      control = point;
    }
  }
  return `${path}Z`;
}
