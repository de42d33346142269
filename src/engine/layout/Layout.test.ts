import { expect, test } from 'vitest';
import { Timer } from '#framework/core/Timer';
import { takeReportedErrors } from '#test/setup';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { Layout } from './Layout';
import { Widget } from './Widget';

function box(members: Partial<Layout>, widths: number[]): { node: Node; layout: Layout; children: Node[] } {
  const node = new Node('box').size(400, 200);
  const layout = Object.assign(node.addComponent(Layout), members);
  const children = widths.map((width) => new Node().size(width, 40));
  for (const child of children) node.addChildLast(child);
  Director.ins.root.addChildLast(node);
  Director.ins.step(0.016);
  return { node, layout, children };
}

const xs = (nodes: Node[]) => nodes.map((node) => node.x);
const ys = (nodes: Node[]) => nodes.map((node) => node.y);

test('a row places its children by size, scale and anchor, from either side', () => {
  const { layout, children } = box({ type: 'horizontal', spacingX: 10, paddingLeft: 20 }, [100, 50]);
  expect(xs(children)).toEqual([-130, -45]);
  children[0]?.scaleXY(0.5, 0.5);
  Director.ins.step(0.016);
  expect(xs(children)).toEqual([-155, -95]);
  layout.isRightToLeft = true;
  layout.updateLayout();
  expect(xs(children)).toEqual([175, 115]);
});

test('a hidden child leaves no gap, and has its place again when it is visible', () => {
  const { children } = box({ type: 'vertical', spacingY: 10 }, [100, 100, 100]);
  const [first, second] = children as [Node, Node, Node];
  second.visible = false;
  const frame = () => {
    Timer.gSysTimer.step(16);
    Director.ins.step(0.016);
  };
  frame();
  expect([first.y, children[2]?.y]).toEqual([80, 30]);
  second.visible = true;
  frame();
  expect(ys(children)).toEqual([80, 30, -20]);
});

test('a grid wraps at its width, grows with its lines, and moves what is below it', () => {
  const { node, children } = box(
    { type: 'grid', resizeMode: 'container', spacingX: 20, spacingY: 8, justify: 'center' },
    [120, 120, 120, 120],
  );
  expect(node.h).toBe(88);
  expect(xs(children)).toEqual([-140, 0, 140, -140]);
  expect(ys(children)).toEqual([24, 24, 24, -24]);
  node.addChildLast(new Node().size(380, 100));
  Director.ins.step(0.016);
  expect(node.h).toBe(196);
});

test('if a box and its child each take the size of the other, an error names them, and the game goes on', () => {
  const { children } = box({ type: 'horizontal', resizeMode: 'container', paddingLeft: 10 }, [100]);
  const child = children[0];
  child.name = 'greedyChild';
  child.sidedAlign = 0;
  (child.getComponent(Widget) as Widget).alignMode = 'always';
  Director.ins.step(0.016);
  expect(String(takeReportedErrors()[0])).toMatch('greedyChild');
});
