import { afterEach, expect, test, vi } from 'vitest';
import { BufferAsset } from '#engine/assets/BufferAsset';
import { JsonAsset } from '#engine/assets/JsonAsset';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { Byte } from '#framework/core/Byte';
import { LabelFontType, LabelText } from '../text/LabelText';
import { NXImage } from '../widgets/NXImage';
import { PsdLayoutBuilder } from './PsdLayoutBuilder';
import { PsdLayoutData } from './PsdLayoutData';
import { PsdNodeType } from './PsdLayoutNode';

type Write = (file: Byte) => void;

const text = (file: Byte, value: string) => {
  const bytes = new TextEncoder().encode(value);
  let { length } = bytes;
  for (; length > 0x7f; length >>= 7) file.writeByte((length & 0x7f) | 0x80);
  file.writeByte(length);
  file.writeArrayBuffer(bytes);
};
const node =
  (type: number, name: string, record: Write = () => {}, childs: Write[] = []): Write =>
  (file) => {
    file.writeByte(type);
    text(file, name);
    for (const value of [10, 20, 100, 50]) file.writeFloat32(value);
    file.writeByte(1);
    record(file);
    file.writeInt32(childs.length);
    for (const child of childs) child(file);
  };
const image = (name: string) => node(PsdNodeType.Image, name, (file) => text(file, name));
const label = (name: string, font: string, outline: number) =>
  node(PsdNodeType.Text, name, (file) => {
    text(file, font);
    file.writeFloat32(30);
    text(file, '江湖'.repeat(30));
    text(file, '#ff0000');
    file.writeFloat32(outline);
    text(file, '#00ff00');
    text(file, 'Bold');
  });

function builder(write: Write, names: string[], cutOff = 0) {
  const file = new Byte();
  write(file);
  const parent = new Node('parent');
  const own = new Node('builder');
  parent.addChildLast(own);
  const data = own.addComponent(PsdLayoutData);
  data.layout = new BufferAsset(file.buffer.slice(0, file.length - cutOff));
  data.nameToUuids = new JsonAsset(Object.fromEntries(names.map((name) => [name, `id-${name}`])));
  return { parent, component: own.addComponent(PsdLayoutBuilder) };
}

afterEach(() => vi.restoreAllMocks());

test('a design becomes nodes with its texts and pictures; each picture is loaded once', async () => {
  const frames: Record<string, SpriteFrame> = {
    'id-plain': new SpriteFrame(undefined, { insets: { left: 5, right: 5, top: 5 } }),
    'id-frame': new SpriteFrame(undefined, { insets: { left: 5, right: 5, top: 5, bottom: 5 } }),
  };
  const load = vi
    .spyOn(App.loader, 'loadOne')
    .mockImplementation(async (id) => (frames[id as string] ? ({ imlp: () => frames[id as string] } as never) : null));
  const errors = vi.spyOn(App.log, 'error').mockImplementation(() => {});
  const childs = [
    image('plain'),
    image('frame'),
    image('lost'),
    label('thin', 'Song', 1),
    label('bold', 'KingnamBobo-Bold', 1.5),
  ];
  const { parent, component } = builder(node(PsdNodeType.Layout, 'root', undefined, childs), [
    'plain',
    'frame',
    'lost',
  ]);
  component.Begin();
  await vi.waitFor(() => expect(parent.children).toHaveLength(2));
  component.Begin();
  expect([parent.children.length, load.mock.calls.length, errors.mock.calls.length]).toEqual([3, 3, 3]);

  const root = parent.children[1];
  expect([root.name, root.x, root.y, root.w, root.h]).toEqual(['root', 10, 20, 100, 50]);
  const images = root.children.slice(0, 3).map((child) => child.getComponent(NXImage));
  expect(images.map((each) => [each?.type, each?.spriteFrame === null])).toEqual([
    ['simple', false],
    ['sliced', false],
    ['simple', true],
  ]);
  const labels = root.children.slice(3).map((child) => child.getComponent(LabelText));
  expect(labels.map((each) => [each?.stroke, each?.labelFont])).toEqual([
    [0, LabelFontType.DEFAULT],
    [1.5, LabelFontType.TITLE],
  ]);
  expect([labels[0]?.text.length, labels[0]?.fontColor]).toEqual([60, '#ff0000']);
});

test('nothing is built from a truncated file', () => {
  const { parent, component } = builder(node(PsdNodeType.Layout, 'root', undefined, [image('')]), [], 3);
  expect(() => component.Begin()).toThrow();
  expect(parent.children).toHaveLength(1);
});
