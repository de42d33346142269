import { glyphIn, segmentsOf } from './FontOutlines';

type Point = readonly [x: number, y: number, isOnCurve: 0 | 1];

/** A bent stroke and an upright one, as thick as those of the other digits. */
const STROKES: readonly (readonly Point[])[] = [
  [
    [150, 782, 1],
    [218, 790, 0],
    [212, 705, 1],
    [192, 560, 0],
    [142, 428, 1],
    [290, 452, 1],
    [438, 470, 0],
    [436, 396, 1],
    [430, 346, 0],
    [330, 338, 1],
    [200, 328, 0],
    [96, 306, 1],
    [24, 300, 0],
    [40, 372, 1],
    [108, 560, 0],
    [112, 700, 1],
  ],
  [
    [286, 636, 1],
    [372, 690, 0],
    [376, 600, 1],
    [364, 360, 0],
    [346, 110, 1],
    [326, 10, 0],
    [276, 70, 1],
    [246, 140, 0],
    [276, 560, 1],
  ],
];

/** The brush's 4 is closed at the top and reads as a 9. Puts an open one in its place, in a TrueType font. */
export function openFour(font: Buffer): Buffer {
  const [signs, offsets, glyphs] = ['cmap', 'loca', 'glyf'].map((tag) => tableOf(font, tag)) as [
    Buffer,
    Buffer,
    Buffer,
  ];
  const hasLongOffsets = tableOf(font, 'head').readUInt16BE(50) === 1;
  const four = glyphIn(segmentsOf(signs), '4'.charCodeAt(0));
  const [from, to] = [four, four + 1].map((at) =>
    hasLongOffsets ? offsets.readUInt32BE(at * 4) : offsets.readUInt16BE(at * 2) * 2,
  ) as [number, number];
  const drawn = outline();
  if (four === 0 || drawn.length > to - from) throw new Error('The font has no room for another 4');
  drawn.copy(glyphs, from);
  return font;
}

function tableOf(font: Buffer, tag: string): Buffer {
  for (let at = 12; at < 12 + font.readUInt16BE(4) * 16; at += 16) {
    if (font.toString('latin1', at, at + 4) !== tag) continue;
    const offset = font.readUInt32BE(at + 8);
    return font.subarray(offset, offset + font.readUInt32BE(at + 12));
  }
  throw new Error(`The font has no table "${tag}"`);
}

function outline(): Buffer {
  const points = STROKES.flat();
  const axes = [points.map(([x]) => x), points.map(([, y]) => y)];
  const box = [Math.min, Math.max].flatMap((most) => axes.map((values) => most(...values)));
  const ends = STROKES.map((_, index) => STROKES.slice(0, index + 1).flat().length - 1);
  const steps = axes.flatMap((values) => values.map((value, index) => value - (values[index - 1] ?? 0)));
  const noInstructions = 0;
  return Buffer.concat([
    shorts([STROKES.length, ...box, ...ends, noInstructions]),
    Buffer.from(points.map(([, , isOnCurve]) => isOnCurve)),
    shorts(steps),
  ]);
}

function shorts(values: readonly number[]): Buffer {
  const buffer = Buffer.alloc(values.length * 2);
  for (const [index, value] of values.entries()) buffer.writeInt16BE(value, index * 2);
  return buffer;
}
