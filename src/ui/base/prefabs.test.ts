import { beforeEach, expect, expectTypeOf, test, vi } from 'vitest';
import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { ms, startGui } from '#test/startGui';
import { LayerType } from '../layers/LayerType';
import { bind } from '../layout/bind';
import { label } from '../layout/pieces';
import { CBaseView } from './CBaseView';
import { CBaseWin } from './CBaseWin';

@component('PrefabTestItem')
class Item extends bind(CBaseView, { nameTF: label() }) {}

@component('PrefabTestWin')
class Win extends bind(CBaseWin, {}) {}

const KEPT_MS = 120000;
let parent: Node;

beforeEach(() => {
  App.config.setChanelConfig({ default: { flags: ['UI_CLEAR_ON'] } });
  startGui();
  parent = new Node('parent');
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(parent);
});

test('a released row is used again, and all are destroyed when none is needed', async () => {
  const first = (await App.loader.loadUIComp(false, parent, Item))!;
  const second = (await App.loader.loadUIComp(false, parent, Item))!;
  const prefab = App.loader.getResPrefab(Item)!;
  expect(prefab.refCount).toBe(3);
  first.release();
  first.release();
  const again = await App.loader.loadUIComp(false, parent, Item);
  expect([again?.node, again?.visible, parent.children.length]).toEqual([first.node, true, 2]);

  first.release();
  App.timer.step(KEPT_MS);
  expect([first.isValid, second.isValid]).toEqual([true, true]);
  second.release();
  App.timer.step(KEPT_MS);
  expect([first.isValid, second.isValid, App.loader.getResPrefab(Item)]).toEqual([false, false, null]);
});

test('a closed window is kept for a while', () => {
  const open = () => {
    Win.openUI();
    ms(400);
    const { node } = App.gui.getUI(Win)!;
    Win.closeUI();
    ms(200);
    return node;
  };
  const node = open();
  App.timer.step(KEPT_MS - 1000);
  expect(open()).toBe(node);
  App.timer.step(KEPT_MS);
  expect([node.isValid, App.loader.getResPrefab(Win)]).toEqual([false, null]);
  expect(open()).not.toBe(node);
});

test('a view whose parent was destroyed is not created', async () => {
  const warn = vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  parent.destroy();
  expect(await App.loader.loadUIComp(false, parent, Item)).toBeNull();
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});

class MailWin extends bind(CBaseWin, {}) {
  override onOpen(_mailId: number): void {}
  override onShow(_mailId: number, _isNew?: boolean): void {}
}

test('a call with parameters that the view does not take does not compile', () => {
  // Never called: only the compiler checks it.
  expectTypeOf(() => {
    MailWin.openUI(1, true);
    // @ts-expect-error the id is missing
    MailWin.openUI();
    // @ts-expect-error the id is a number
    MailWin.openUI('1');
  }).toBeFunction();
});
