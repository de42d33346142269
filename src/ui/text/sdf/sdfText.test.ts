import { beforeEach, expect, test } from 'vitest';
import { JsonAsset } from '#engine/assets/JsonAsset';
import { Material } from '#engine/assets/Material';
import { Texture2D } from '#engine/assets/Texture2D';
import { DrawList } from '#engine/render/DrawList';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { frames } from '#test/startGui';
import { FontMgr } from '../FontMgr';
import type { SdfCharData } from './SdfFontConfig';
import { SdfOverflow } from './SdfOverflow';
import { SdfText } from './SdfText';
import { TextWrapUtil } from './TextWrapUtil';

/** Every letter 10 wide, the full stop 5, the underscore 30; drawn at size 32. */
const charOf = (char: string): SdfCharData => {
  const width = char === '_' ? 30 : 10;
  const xadvance = char === '.' ? 5 : width;
  return { id: char.charCodeAt(0), x: 0, y: 0, width, height: 32, xoffset: 0, yoffset: 0, xadvance, page: 0 };
};
const font = new JsonAsset({ size: 32, charData: [...'abcdefghijklmnop_. 武林'].map(charOf) });
const pages = (count = 1) => Array.from({ length: count }, () => new Texture2D(100, 100));

beforeEach(() => {
  FontMgr.ins = new FontMgr();
  FontMgr.ins.fontMaterial = new Material('sdf');
});

function show(members: Partial<SdfText>, width = 0, height = 0, textures = pages()): SdfText {
  const node = new Node().size(width, height);
  Director.ins.root.addChildLast(node);
  const text = Object.assign(node.addComponent(SdfText), members);
  text.setFont(font, textures);
  frames();
  return text;
}

const lineWidths = (text: SdfText) => {
  const widths: number[] = [];
  for (const { line, x, char } of text.lettersInfo) widths[line] = x + charOf(char).xadvance;
  return widths;
};

test.each<[string, string, Partial<SdfText>, number[]]>([
  ['moves a word down as a whole', 'abc def', { overflow: SdfOverflow.RESIZE_HEIGHT }, [40, 30]],
  ['cuts a word that is wider than a line', 'abcdefgh', { overflow: SdfOverflow.RESIZE_HEIGHT }, [50, 30]],
  ['separates Chinese signs anywhere', 'abc武林a', { overflow: SdfOverflow.RESIZE_HEIGHT }, [50, 10]],
  ['breaks at line ends alone', 'abcdefgh\nab', { overflow: SdfOverflow.NONE }, [80, 20]],
])('a line %s', (_, string, members, widths) => {
  expect(lineWidths(show({ string, ...members }, 50, 100))).toEqual(widths);
});

test('a font that is set before the text enters the scene is drawn', () => {
  const text = new Node().addComponent(SdfText);
  text.string = 'ab';
  text.setFont(font, pages());
  Director.ins.root.addChildLast(text.node);
  expect([text.w, text.renderData?.quadCount]).toEqual([20, 2]);
});

test('text without room ends in three full stops', () => {
  const text = show({ string: 'abcdefgh', overflow: SdfOverflow.ELLIPSIS, enableWrapText: false }, 50, 32);
  expect(text.lettersInfo.map(({ char, x }) => `${char}${x}`)).toEqual(['a0', 'b10', 'c20', '.30', '.35', '.40']);
});

test('shrinking fits the widest line and never enlarges; an empty text is as high as a line', () => {
  const shrunk = show({ string: 'abcdefgh', overflow: SdfOverflow.SHRINK }, 50, 100);
  expect([shrunk.actualFontSize, shrunk.w]).toEqual([20, 50]);
  expect(show({ string: 'a', overflow: SdfOverflow.SHRINK }, 50, 100).actualFontSize).toBe(32);
  expect([show({ string: '' }).w, show({ string: '' }).h]).toEqual([0, 32]);
});

test('the bar below a text keeps its ends and stretches its middle', () => {
  const widthsOf = (string: string) => {
    const text = show({ string, enableUnderline: true });
    const data = text.renderData!;
    const bars = Array.from({ length: data.quadCount }, (_, quad) => data.getPositions(quad)).slice(string.length);
    return bars.map(([left, right]) => Math.round(right.x - left.x));
  };
  expect(widthsOf('abcdef')).toEqual([10, 10, 40]);
  expect(widthsOf('ab')).toEqual([10, 10]);
});

test('a clamped letter is cut together with its picture, one outside is not drawn', () => {
  const text = show({ string: 'abc', overflow: SdfOverflow.CLAMP, enableWrapText: false }, 15, 32);
  const [left, right] = text.getPosVertices(1)!;
  expect([right.x - left.x, text.getPosVertices(2)]).toEqual([5, null]);
  // Hiding the letter that has no quad touches no other.
  text.setVisible(2, false);
  expect(text.getColorExtraVertices(1)?.map(({ a }) => a)).toEqual([255, 255, 255, 255]);
});

test('a hidden letter keeps its place and its gradient, until the next layout shows it again', () => {
  const red = { r: 255, g: 0, b: 0, a: 255 };
  const text = show({ string: 'a b', colorGradient: true, colorLT: red });
  text.setVisible(2, false);
  expect(text.isVisible(2)).toBe(false);
  expect(text.getColorExtraVertices(2)?.[2]).toEqual({ ...red, a: 0 });
  text.setVisible(2, true);
  expect(text.getColorExtraVertices(2)?.[2]).toEqual(red);
  text.setVisible(2, false);
  text.fontSize = 16;
  frames();
  expect([text.isVisible(2), text.isVisible(1)]).toEqual([true, false]);
});

test('texts that look the same go out in one call, another effect begins a new one', () => {
  const textures = pages(3);
  const texts = [0, 1, 2].map(() => show({ string: 'ab' }, 0, 0, textures));
  texts[2].outlineWidth = 2;
  texts[2].enableOutline = true;
  const list = new DrawList();
  list.begin(720, 1280);
  for (const text of texts) text.paint(list);
  const calls = list.calls.slice(0, list.callCount);
  expect(calls.map(({ firstIndex, indexCount }) => [firstIndex, indexCount])).toEqual([
    [0, 24],
    [24, 12],
  ]);
  const defines = calls[1].material!.defines;
  expect(['USE_TEXTURE_LEVEL_3', 'USE_TEXTURE_LEVEL_4', 'USE_OUTLINE'].map((name) => defines.get(name))).toEqual([
    true,
    false,
    true,
  ]);
  expect(calls[1].material!.getProperty('outlineThickness')).toBe(0.2);
});

test('a measured text is split into lines that fit, without a symbol at their start', () => {
  const measure = (text: string) => text.length * 10;
  const split = (text: string, width: number) => TextWrapUtil.fragmentText(text, measure(text), width, measure);
  expect(split('一二三四，五六', 40)).toEqual(['一二三', '四，五六']);
  expect(split('hello world', 80)).toEqual(['hello ', 'world']);
  expect(split('', 40)).toEqual(['']);
});
