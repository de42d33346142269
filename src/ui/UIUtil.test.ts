import { expect, test } from 'vitest';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { bind, prefabOf } from './layout/bind';
import { UIUtil } from './UIUtil';

@component('ReusedItem')
class ReusedItem extends bind(Component, {}, { w: 100, h: 100 }) {
  dataSource: unknown;
}

test('items are created once, hidden when there are fewer entries, and used again', () => {
  const parent = new Node();
  const items: ReusedItem[] = [];
  const log: string[] = [];
  const show = (datas: string[]) =>
    UIUtil.simpleReuse(
      parent,
      items,
      prefabOf(ReusedItem),
      datas,
      ReusedItem,
      (item: ReusedItem, index) => log.push(`${index}${item.dataSource}`),
      (_item, index) => log.push(`new${index}`),
    );
  show(['a', 'b']);
  show(['c']);
  expect(items.map((item) => item.visible)).toEqual([true, false]);
  show(['d', 'e', 'f']);
  expect(items.map((item) => item.visible)).toEqual([true, true, true]);
  expect(log.join(' ')).toBe('new0 0a new1 1b 0c 0d 1e new2 2f');
  expect(parent.children).toHaveLength(3);
});

test('numbers and icons', () => {
  expect([9999, 12345, 120000, 99999999, 987654321].map((value) => UIUtil.num2Wan(value))).toEqual([
    '9999',
    '1.2万',
    '12万',
    '9999.9万',
    '9.8亿',
  ]);
  expect([UIUtil.num2Per(0.12345), UIUtil.num2Per(0.5, 0)]).toEqual(['12.3%', '50%']);
  expect([40, 100, 200].map((width) => UIUtil.getIconUrl('x', width, width))).toEqual(['tiny_x', 'normal_x', 'big_x']);
});
