import { beforeEach, expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { takeReportedErrors } from '#test/failures';
import { frames, startGui } from '#test/startGui';
import { LayerType } from '../layers/LayerType';
import { CBaseView } from './CBaseView';

const CHANGED = 'CHANGED';
let model: Listener;
let heard: string[];
let view: Item;

class Item extends CBaseView {
  readonly cell = new Node('cell');

  override onInit(): void {
    heard.push('init');
    this.node.addChildLast(this.cell);
  }
  override regView(): void {
    this.regViewFun(model, CHANGED, this.update1);
  }
  override onShow(): void {
    heard.push('show');
    this.addClick(this.cell, () => heard.push('tap'), true);
    this.addClick(this.cell, () => heard.push('second handler'), true);
  }
  override onHide(): void {
    heard.push('hide');
  }
  private update1(): void {
    heard.push('changed');
  }
}

beforeEach(() => {
  startGui();
  model = new Listener();
  heard = [];
  view = new Node().addComponent(Item);
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(view);
});

test('a view is initialised once, and gets events of its models while it is active', () => {
  model.event(CHANGED);
  view.node.active = false;
  model.event(CHANGED);
  view.node.active = true;
  model.event(CHANGED);
  expect(heard).toEqual(['init', 'show', 'changed', 'hide', 'show', 'changed']);
});

test.each([
  [10, ['tap']],
  [11, []],
])('a finger under which its node has moved by %i', (distance, taps) => {
  frames(1);
  heard.length = 0;
  const touch = { currentTarget: view.cell };
  view.cell.event(NodeEvent.TOUCH_START, touch);
  view.node.x += distance;
  view.cell.event(NodeEvent.TOUCH_END, touch);
  expect(heard).toEqual(taps);
});

test('a view removes its own listeners from nodes that others use, too', () => {
  const shared = new Node();
  const others: string[] = [];
  shared.on(NodeEvent.TOUCH_END, null, () => others.push('other'));
  view.addClick(shared, () => others.push('view'));
  view.offAllEvent();
  shared.event(NodeEvent.TOUCH_END, {});
  expect(others).toEqual(['other']);
});

test('the last tap handler of an item counts, until it is removed', () => {
  const tap = () => {
    for (const type of [NodeEvent.TOUCH_START, NodeEvent.TOUCH_END])
      view.node.event(type, { currentTarget: view.node });
  };
  frames(1);
  heard.length = 0;
  view.setTap(() => heard.push('old'));
  view.setTap(() => heard.push('new'));
  tap();
  view.setTap(undefined);
  tap();
  expect(heard).toEqual(['new']);
});

test.each<[string, (() => void) | undefined, string[]]>([
  ['has a handler', () => heard.push('icon'), ['icon']],
  ['has none now', undefined, ['row']],
])('a tap on an icon that %s, in a row that has one', (_, onTap, expected) => {
  const [row, icon] = [100, 40].map((size) => new Node().size(size, size).addComponent(CBaseView));
  row?.addChildLast(icon as CBaseView);
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(row as CBaseView);
  row?.setTap(() => heard.push('row'));
  icon?.setTap(onTap);
  frames(1);
  heard.length = 0;
  const { x, y } = middleOnScreen(icon?.node as Node);
  TouchInput.ins.start(x, y);
  TouchInput.ins.end(x, y);
  expect(heard).toEqual(expected);
});

test.each<[string, (() => void) | undefined, string[]]>([
  ['its user has a handler for', () => heard.push('user'), ['user']],
  ['is left to it', undefined, ['part']],
])('a tap on a part with a handler of its own that %s', (_, onTap, expected) => {
  const part = new Node().size(40, 40).addComponent(CBaseView);
  view.addChildLast(part);
  part.addClick(part, () => heard.push('part'));
  view.setTap(onTap, part);
  frames(1);
  heard.length = 0;
  const { x, y } = middleOnScreen(part.node);
  TouchInput.ins.start(x, y);
  TouchInput.ins.end(x, y);
  expect(heard).toEqual(expected);
});

test('a view that subscribes to a model only in its first opening reports an error', () => {
  class Forgetful extends CBaseView {
    override onInit(): void {
      this.regViewFun(model, CHANGED, () => {});
    }
  }
  view.addChildLast(new Node().addComponent(Forgetful));
  expect(takeReportedErrors().map(String)).toEqual([
    'Error: Forgetful follows a model from onInit on: do it in regView',
  ]);
});
