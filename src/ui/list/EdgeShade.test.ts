import { expect, test } from 'vitest';
import { component } from '#engine/scene/ClassRegistry';
import { frames, startGui } from '#test/startGui';
import { CBaseView } from '../base/CBaseView';
import { CBaseWin } from '../base/CBaseWin';
import { bind } from '../layout/bind';
import { label, list } from '../layout/pieces';

@component('ShadeRow')
class ShadeRow extends bind(CBaseView, { nameTF: label() }, { w: 200, h: 100 }) {}

@component('ShadeWin')
class ShadeWin extends bind(CBaseWin, { rowList: list(() => ShadeRow, { h: 450 }) }) {
  override onShow(): void {
    this.rowList.array = [1, 2, 3, 4, 5, 6];
  }
}

test('a list that is cut off from its first frame on fades into the paper of its window; one that ends early has hills', () => {
  const gui = startGui();
  gui.openUI(ShadeWin);
  frames(30);
  const { cPanel } = [...gui.layerImlp.ui_nodes.values()].at(-1) ?? {};
  const { rowList } = cPanel as ShadeWin;
  const ends = () => ['edgeFade', 'hills'].map((name) => rowList.node.getChildByName(name)?.visible ?? false);
  expect(ends()).toEqual([true, false]);
  rowList.array = [1];
  frames(2);
  expect(ends()).toEqual([false, true]);
  rowList.array = [1, 2, 3, 4, 5, 6];
  frames(2);
  expect(ends()).toEqual([true, false]);
});
