import { expect, test } from 'vitest';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { ContentResizeMode, ContentSizeLayout } from './ContentSizeLayout';
import { LayoutUtil } from './LayoutUtil';

const nodes = (...sizes: number[]) => sizes.map((size) => new Node().size(size, size));
const xs = (row: Node[]) => row.map((node) => node.x);
const ys = (row: Node[]) => row.map((node) => node.y);

test.each([
  ['left', [-150, -65]],
  ['center', [-30, 55]],
  ['right', [90, 175]],
])('a row at the %s', (align, expected) => {
  const row = nodes(100, 50);
  LayoutUtil.horizontalStyle(row, 400, 10, align);
  expect(xs(row)).toEqual(expected);
});

test('in a centred row a hidden node still takes half a gap', () => {
  const row = nodes(50, 50, 50) as [Node, Node, Node];
  row[1].visible = false;
  LayoutUtil.horizontalStyle(row, 400, 10, 'center');
  expect([row[0].x, row[2].x]).toEqual([-35, 25]);
});

test.each([
  ['top', [150, 75]],
  ['center', [0, 75]],
  ['bottom', [-90, -175]],
])('a column at the %s', (align, expected) => {
  const column = nodes(100, 50);
  LayoutUtil.verticalStyle(column, 400, align === 'bottom' ? 10 : 0, align);
  expect(ys(column)).toEqual(expected);
});

test('scaled nodes are centred in a container, and wrapped ones give their parent its height', () => {
  const row = nodes(50, 50);
  LayoutUtil.centerView(new Node().size(200, 50), 10, 0, row);
  expect(xs(row)).toEqual([-30, 30]);

  const parent = new Node();
  const many = nodes(100, 100, 100);
  for (const node of many) parent.addChildLast(node);
  LayoutUtil.centerViewWrap(250, 10, 5, many);
  expect([xs(many), ys(many), parent.h]).toEqual([[0, 110, 0], [0, 0, 105], 205]);
});

test('a grid is filled by rows or by columns', () => {
  const cells = nodes(10, 10, 10);
  LayoutUtil.imitateListStyle(cells, null, 2, 0, 0, { x: 100, y: 0 });
  expect([xs(cells), ys(cells)]).toEqual([
    [105, 115, 105],
    [5, 5, 15],
  ]);
  LayoutUtil.imitateListStyle(cells, null, 2, 0, 0, undefined, 'top');
  expect([xs(cells), ys(cells)]).toEqual([
    [5, 5, 15],
    [5, 15, 5],
  ]);
});

test('a node is fitted around its active children by moving its anchor, and follows them', () => {
  const node = new Node();
  Director.ins.root.addChildLast(node);
  const layout = node.addComponent(ContentSizeLayout);
  layout.resizeMode = ContentResizeMode.CONTAINER;
  expect([node.w, node.h]).toEqual([100, 100]);
  const [first, second] = nodes(20, 40) as [Node, Node];
  node.addChildLast(first.pos(20, 10));
  node.addChildLast(second.pos(90, 0));
  expect([node.w, node.h, node.anchor_X, node.x]).toEqual([100, 40, -0.1, 0]);
  second.x += 10;
  second.angle = 45;
  expect(node.w).toBe(110);
  second.active = false;
  layout.paddingRight = 5;
  expect([node.w, node.anchor_X]).toEqual([25, -0.4]);
});
