import { expect, test, vi } from 'vitest';
import { hostConsole } from '#framework/core/hostConsole';
import { Texture2D } from '../assets/Texture2D';
import { readSkeleton } from './readSkeleton';
import { SkeletonAtlas } from './SkeletonAtlas';
import { SkeletonData } from './SkeletonData';
import type { AnimationJson, SkeletonJson } from './SkeletonJson';
import { SkeletonMesh } from './SkeletonMesh';
import { SkeletonPose } from './SkeletonPose';

const ATLAS = `page.png
size: 100,100
filter: Linear,Linear
flat
bounds:0,0,20,10
turned
rotate:90
bounds:50,20,20,10
offsets:2,1,24,12

second.png
size: 64,64
old
  rotate: false
  xy: 32, 0
  size: 16, 16
  orig: 16, 16
  offset: 0, 0
  index: -1
`;

function load(json: SkeletonJson | string): SkeletonData {
  const textures = [new Texture2D(100, 100), new Texture2D(64, 64)];
  return new SkeletonData(readSkeleton(json, new SkeletonAtlas(ATLAS), textures), textures);
}

function pose(data: SkeletonData, time: number, name = 'move'): SkeletonPose {
  const posed = new SkeletonPose(data);
  posed.apply(data.findAnimation(name), time);
  return posed;
}

const round = (numbers: ArrayLike<number>) => Array.from(numbers, (value) => Math.round(value * 100) / 100 + 0);

const arm = { name: 'arm', parent: 'root', x: 10, rotation: 90, length: 10 };
const moving = (move: AnimationJson) => load({ bones: [{ name: 'root' }, arm], animations: { move } });

test('a curve of version 3.7, a list of fractions, is used for both numbers of its key', () => {
  const translate = [
    { time: 0, x: 0, y: 0, curve: [0.5, 0, 0.5, 1] },
    { time: 2, x: 40, y: 80 },
  ];
  const data = load({
    skeleton: { spine: '3.7.94' },
    bones: [{ name: 'root' }],
    animations: { move: { bones: { root: { translate } } } },
  });
  expect(round(pose(data, 1).world.subarray(4))).toEqual([20, 40]);
});

test('keys of versions 3.8 and 4 move bones equally: curves, jumps and the shortest way round', () => {
  const old = moving({
    bones: {
      arm: {
        rotate: [
          { angle: 0, curve: 0.5, c2: 0, c3: 0.5, c4: 1 },
          { time: 1, angle: 300 },
        ],
        scale: [{ x: 2, curve: 'stepped' }, { time: 1 }],
      },
    },
  });
  const recent = moving({
    bones: {
      arm: {
        rotate: [{ curve: [0.5, 0, 0.5, -60] }, { time: 1, value: -60 }],
        scalex: [
          { value: 2, curve: 'stepped' },
          { time: 1, value: 1 },
        ],
      },
    },
  });
  for (const time of [0, 0.25, 0.5, 0.999, 1, 9]) {
    expect(round(pose(old, time).world)).toEqual(round(pose(recent, time).world));
  }
  // Halfway the bone is rotated by 30 degrees clockwise from upright, twice as long, and 10 to the right.
  expect(round(pose(old, 0.5).world.subarray(6))).toEqual([1, 1.73, -0.87, 0.5, 10, 0]);
  expect(old.findAnimation('move')?.duration).toBe(1);
});

test('pictures are placed as the atlas says, trimmed or rotated, and weighted points follow several bones', () => {
  const data = load({
    bones: [{ name: 'root' }, { name: 'tip', parent: 'root', x: 100 }],
    slots: [
      { name: 'a', bone: 'root', attachment: 'turned' },
      { name: 'b', bone: 'root', attachment: 'flat', color: 'ff000080' },
      { name: 'c', bone: 'root', attachment: 'old', blend: 'additive' },
    ],
    skins: [
      {
        name: 'default',
        attachments: {
          a: { turned: { width: 24, height: 12 } },
          b: {
            flat: {
              type: 'mesh',
              uvs: [0, 0, 1, 0, 1, 1],
              triangles: [0, 1, 2],
              vertices: [1, 0, 5, 6, 1, 2, 0, 0, 0, 0.5, 1, 0, 0, 0.5, 1, 1, 0, 0, 1],
            },
          },
          c: { old: { width: 16, height: 16, x: 8, y: 8 } },
        },
      },
    ],
  });
  const mesh = new SkeletonMesh();
  mesh.build(pose(data, 0), [1, 1, 1], []);
  // Two of 24 texels are missing on the left, one of 12 at the bottom.
  expect(round(mesh.positions.subarray(0, 8))).toEqual([-10, 5, 10, 5, 10, -5, -10, -5]);
  expect(round(mesh.uvs.subarray(0, 8))).toEqual([0.5, 0.4, 0.5, 0.2, 0.6, 0.2, 0.6, 0.4]);
  expect(round(mesh.positions.subarray(8, 14))).toEqual([5, 6, 50, 0, 100, 0]);
  const runs = mesh.runs
    .slice(0, mesh.runCount)
    .map((run) => [run.texture?.width, run.tint, run.blend, run.vertexCount]);
  expect(runs).toEqual([
    [100, 0xffffff, 'normal', 4],
    [100, 0xff0000, 'normal', 3],
    [64, 0xffffff, 'additive', 4],
  ]);
});

test('animations change pictures, shapes, colours and the order, and clipping cuts the slots in it', () => {
  const slot = (name: string, attachment?: string) => ({ name, bone: 'root', attachment });
  const data = load({
    bones: [{ name: 'root' }],
    slots: [slot('cut', 'hole'), slot('a', 'flat'), slot('b'), slot('c', 'flat')],
    skins: [
      {
        name: 'default',
        attachments: {
          cut: { hole: { type: 'clipping', end: 'a', vertexCount: 4, vertices: [0, -9, 0, 9, 99, 9, 99, -9] } },
          a: {
            flat: { type: 'mesh', uvs: [0, 0, 1, 0, 1, 1], triangles: [0, 1, 2], vertices: [-10, 0, 10, 0, 10, 5] },
          },
          b: { flat: {} },
          c: { flat: {} },
        },
      },
    ],
    animations: {
      move: {
        slots: { b: { attachment: [{ time: 1, name: 'flat' }] }, c: { alpha: [{ value: 0 }] } },
        attachments: { default: { a: { flat: { deform: [{}, { time: 2, offset: 4, vertices: [0, 20] }] } } } },
        drawOrder: [{ time: 1, offsets: [{ slot: 'c', offset: -3 }] }],
        events: [{ time: 3, name: 'hit' }],
      },
    },
    events: { hit: { int: 7 } },
  });
  const mesh = new SkeletonMesh();
  mesh.build(pose(data, 0.5), [1, 1, 1], []);
  expect(mesh.runs[0]?.vertexCount).toBe(5);
  expect(Math.min(...mesh.positions.subarray(0, 10).filter((_, i) => i % 2 === 0))).toBe(0);
  expect(Math.max(...mesh.positions.subarray(0, 10).filter((_, i) => i % 2 === 1))).toBe(9);

  const later = pose(data, 1);
  expect([...later.order]).toEqual([3, 0, 1, 2]);
  expect(later.shown[2]?.name).toBe('flat');
  expect([...(later.deforms[1] as Float32Array)]).toEqual([0, 0, 0, 0, 0, 10]);
  expect(data.findAnimation('move')).toMatchObject({ duration: 3, events: [{ name: 'hit', int: 7, time: 3 }] });
});

test('parts that fade together are one run, others are separate', () => {
  const fade = (end: number) => ({ alpha: [{ value: 1 }, { time: 1, value: 0.5 }, { time: 2, value: end }] });
  const data = load({
    bones: [{ name: 'root' }],
    slots: ['a', 'b'].map((name) => ({ name, bone: 'root', attachment: 'flat' })),
    skins: [{ name: 'default', attachments: { a: { flat: {} }, b: { flat: {} } } }],
    animations: { move: { slots: { a: fade(0.25), b: fade(0.75) } } },
  });
  const mesh = new SkeletonMesh();
  const alphas = [0, 1, 2].map((time) => {
    mesh.build(pose(data, time), [1, 1, 1], []);
    return mesh.runs.slice(0, mesh.runCount).map((run) => run.alpha);
  });
  expect(alphas).toEqual([[1], [0.5], [0.25, 0.75]]);
});

test('a limb reaches for its target, and a bone follows another one', () => {
  const data = load({
    bones: [
      { name: 'root' },
      { name: 'upper', parent: 'root', length: 10 },
      { name: 'lower', parent: 'upper', x: 10, length: 10 },
      { name: 'hand', parent: 'lower', x: 10 },
      { name: 'goal', parent: 'root', x: 5, y: 12 },
      { name: 'follower', parent: 'root' },
    ],
    ik: [{ name: 'reach', bones: ['upper', 'lower'], target: 'goal' }],
    transform: [{ name: 'follow', order: 1, bones: ['follower'], target: 'hand', mixX: 0.5, mixY: 1 }],
    animations: { move: { ik: { reach: [{ mix: 0 }, { time: 1 }] } } },
  });
  const place = (name: string, time: number) => {
    const at = data.findBone(name) * 6;
    return round(pose(data, time).world.subarray(at + 4, at + 6));
  };
  expect([place('hand', 1), place('follower', 1)]).toEqual([
    [5, 12],
    [2.5, 12],
  ]);
  expect(place('hand', 0)).toEqual([20, 0]);
});

test('bones are placed along a line', () => {
  const line = { type: 'path', vertexCount: 6, vertices: [-5, 0, 0, 0, 5, 0, 15, 0, 20, 0, 25, 0] };
  const data = load({
    bones: [{ name: 'root' }, { name: 'a', parent: 'root', y: 9, length: 5 }, { name: 'b', parent: 'a', length: 5 }],
    slots: [{ name: 'line', bone: 'root', attachment: 'line' }],
    skins: [{ name: 'default', attachments: { line: { line } } }],
    path: [{ name: 'lay', bones: ['a', 'b'], target: 'line', rotation: 90 }],
    animations: { move: { path: { lay: { position: [{ value: 0 }, { time: 1, value: 0.5 }] } } } },
  });
  expect(round(pose(data, 1).world.subarray(6))).toEqual([0, 1, -1, 0, 10, 0, 0, 1, -1, 0, 15, 0]);
});

test.each([
  ['no bones', {}, 'no bones'],
  ['its end lost', '{"bones":[{"name":"a"}],"animations":{"move":{"bones":{', 'cut short'],
  ['a page in its place', '<html>Sorry</html>', 'no skeleton'],
  ['a missing parent', { bones: [{ name: 'a', parent: 'b' }] }, 'hangs on a bone "b"'],
  [
    'a missing picture',
    {
      bones: [{ name: 'a' }],
      slots: [{ name: 's', bone: 'a' }],
      skins: [{ name: 'default', attachments: { s: { x: {} } } }],
    },
    'lacks the picture "x"',
  ],
])('a broken file says what is wrong: %s', (_, json: SkeletonJson | string, message) => {
  expect(() => load(json)).toThrow(message);
});

test.each([0, 2])(
  'a text indented by %i has its animations, whatever their names are; a broken one is missing',
  (indent) => {
    const logged = vi.spyOn(hostConsole, 'error').mockImplementation(() => {});
    const odd = '}"{\\';
    const turn = (bone: string, time: number) => ({ bones: { [bone]: { rotate: [{ time, value: 90 }] } } });
    const json: SkeletonJson = {
      events: { animations: { string: '}' } },
      animations: { [odd]: turn(odd, 1), broken: turn('nobody', 1), animations: turn(odd, 2) },
      bones: [{ name: odd }],
    };
    const data = load(JSON.stringify(json, null, indent));
    expect(data.animationNames).toEqual([odd, 'broken', 'animations']);
    expect(data.animationNames.map((name) => data.findAnimation(name)?.duration)).toEqual([1, undefined, 2]);
    expect(data.findAnimation(odd)).toBe(data.findAnimation(odd));
    expect(data.findAnimation('broken')).toBeUndefined();
    expect(logged).toHaveBeenCalledOnce();
  },
);
