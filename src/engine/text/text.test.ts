import { expect, test, vi } from 'vitest';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Texture2D } from '../assets/Texture2D';
import { TTFFont } from '../assets/TTFFont';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { NodeEvent } from '../scene/NodeEvent';
import { Label } from './Label';
import { parseMarkup } from './parseMarkup';
import { RichText } from './RichText';
import type { TextBlock, TextItem } from './TextBlock';

const labelOf = (members: Partial<Label>): Label => Object.assign(new Node().addComponent(Label), members);

/** The text of each line. */
function linesOf(owner: Label | RichText): string[] {
  const { items } = (owner as unknown as { block: TextBlock }).block;
  const lines = new Map<number, string>();
  for (const item of items) if (item.char !== '\n') lines.set(item.y, (lines.get(item.y) ?? '') + item.char);
  return [...lines.values()];
}

test('a label gets the size of its text at once, and reports changes', () => {
  const label = labelOf({ fontSize: 20 });
  const sizes: number[] = [];
  label.getSize(function () {
    sizes.push(this.w);
  });
  label.text = '攻击力';
  label.text = '攻击';
  expect([sizes, label.h]).toEqual([[60, 40], 25]);
});

test.each<[string, Partial<Label>, string[], number]>([
  ['breaks between Chinese signs', { overflow: 'resize-height' }, ['一二三四五', '六七八'], 50],
  ['leaves out what has no room', { overflow: 'clamp', h: 25 } as Partial<Label>, ['一二三四五'], 25],
  ['ends in dots', { overflow: 'ellipsis', h: 25, wrap: false } as Partial<Label>, ['一二三四…'], 25],
  ['gets smaller', { overflow: 'shrink', h: 25 } as Partial<Label>, ['一二三四五六七八'], 25],
])('text wider than its label %s', (_, members, lines, height) => {
  const label = labelOf({ fontSize: 20 });
  label.overflow = members.overflow!;
  label.w = 100;
  Object.assign(label, members, { text: '一二三四五六七八' });
  expect([linesOf(label), label.h]).toEqual([lines, height]);
});

test('an emoji of several characters is drawn as one, but joined words are not', () => {
  const england = '🏴\u{e0067}\u{e0062}\u{e0065}\u{e006e}\u{e0067}\u{e007f}';
  const signs = ['去', '🇨🇳', england, '❤️', '👍🏻', '👨‍👩‍👧', '1️⃣', '2', '😀', '😀', '侠', '\u200d', '侠'];
  const text = signs.join('');
  const richText = Object.assign(new Node().addComponent(RichText), { text });
  for (const { items } of [labelOf({ text }), richText].map(
    (owner) => (owner as unknown as { block: TextBlock }).block,
  )) {
    expect(items.map(({ char }) => char)).toEqual(signs);
  }
});

test('a font for numbers shows letters as the characters they stand for', () => {
  const label = labelOf({ text: '12w', font: new TTFFont('Brush', { w: '万' }) });
  expect([linesOf(label), label.text]).toEqual([['12万'], '12w']);
});

test('words stay whole, and no line begins with closing punctuation', () => {
  const label = labelOf({ fontSize: 20, overflow: 'resize-height' });
  label.w = 100;
  label.text = '一二三四五。hello world';
  expect(linesOf(label)).toEqual(['一二三四', '五。hello ', 'world']);
});

test.each<[string, string, string[]]>([
  ['its last clause', '有人邀请你加入，是否同意？', ['有人邀请你加入，', '是否同意？']],
  ['its second half', '命中时有几率使目标眩晕。', ['命中时有几', '率使目标眩晕。']],
  ['nothing when enough is there', '有人邀请你加入，是否同意加入？', ['有人邀请你加入，是否同', '意加入？']],
])('a short last line of centred text gets from the line before: %s', (_, text, lines) => {
  const label = labelOf({ fontSize: 20, overflow: 'resize-height', align: 'center' });
  label.w = 220;
  label.text = text;
  expect(linesOf(label)).toEqual(lines);
});

test('markup gives each part its style, and unknown tags stay text', () => {
  const source =
    "a<color=#ff0000>b<outline color=#000 width=2>c</outline></color><img src='x' width=27;height=28 /><i>1 < 2";
  expect(parseMarkup(source)).toEqual([
    { text: 'a', style: {} },
    { text: 'b', style: { color: '#ff0000' } },
    { text: 'c', style: { color: '#ff0000', outline: { color: '#000', width: 2 } } },
    { text: '', style: { isImage: true, src: 'x', imageWidth: 27, imageHeight: 28, imageAlign: undefined } },
    { text: '<i>1 < 2', style: {} },
  ]);
});

test('text written by a player never becomes markup', () => {
  const name = "<color=#ff0000 click='buy'>&lt;b&gt;</color>";
  expect(parseMarkup(`<b>${RichText.escape(name)}</b>`)).toEqual([{ text: name, style: { isBold: true } }]);
});

test('a tap on a marked part calls its handler by name, and one beside it calls nothing', () => {
  const html = new Node().addComponent(RichText);
  Director.ins.root.addChildLast(html);
  html.fontSize = 20;
  html.text = "请<on click='join' param='7'>加入</on>帮派";
  html.handleTouch = true;
  html.onSpanClick = vi.fn();
  for (const x of [-40, -10, 30]) html.node.event(NodeEvent.TOUCH_END, { x, y: 0 });
  expect(html.onSpanClick).toHaveBeenCalledExactlyOnceWith('join', '7');
});

test('pictures of a text are given back when it changes, also one that arrives too late', async () => {
  const frames = [0, 1].map(() => new SpriteFrame(new Texture2D(30, 30)));
  const release = frames.map((frame) => vi.spyOn(frame, 'release'));
  const waiting: ((frame: SpriteFrame) => void)[] = [];
  RichText.loadImage = () => new Promise((resolve) => waiting.push(resolve));
  const html = new Node().addComponent(RichText);
  html.text = "<img src='coin'/>";
  waiting[0]?.(frames[0]);
  await Promise.resolve();
  await Promise.resolve();
  expect(html.w).toBe(30);
  html.text = "<img src='jade'/>";
  html.text = '';
  waiting[1]?.(frames[1]);
  await Promise.resolve();
  await Promise.resolve();
  expect([release.map((spy) => spy.mock.calls.length), html.w]).toEqual([[1, 1], 0]);
  RichText.loadImage = null;
});

test('lines with several type sizes have one baseline', () => {
  const html = new Node().addComponent(RichText);
  html.fontSize = 20;
  html.text = '小<size=40>大</size>';
  const [small, large] = (html as unknown as { block: { items: TextItem[] } }).block.items as [TextItem, TextItem];
  expect([small.y, html.h]).toEqual([large.y, 50]);
});
