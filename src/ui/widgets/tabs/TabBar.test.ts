import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import { CBaseView } from '../../base/CBaseView';
import { bind, createView } from '../../layout/bind';
import { tabs } from '../../layout/pieces';

test('a tapped tab is selected and reported once; fewer tabs share the same width', () => {
  const view = createView(bind(CBaseView, { typeTabs: tabs(['全部', '装备', '道具']) }, { w: 616, h: 72 }));
  Director.ins.root.addChildLast(view);
  const bar = view.typeTabs;
  const heard: number[] = [];
  bar.selectHandler = (index) => heard.push(index);
  const tap = (x: number) => {
    TouchInput.ins.start(x, 0);
    TouchInput.ins.end(x, 0);
  };
  tap(208);
  tap(208);
  expect([heard, bar.selectIndex]).toEqual([[2], 2]);
  bar.array = ['全部', '装备'];
  expect(bar.node.children.filter((node) => node.visible).map((node) => [node.x, node.w])).toEqual([
    [-156, 304],
    [156, 304],
  ]);
  expect(bar.selectIndex).toBe(0);
});
