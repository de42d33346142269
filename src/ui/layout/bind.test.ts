import { expect, test } from 'vitest';
import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { bind, prefabOf } from './bind';
import { row } from './pieces/boxes';
import { button } from './pieces/controls';
import { label } from './pieces/texts';

class SampleBase extends Component {
  static SINGLE = true;
  loadedWith: Button | undefined;
}
const SampleH = bind(
  SampleBase,
  { titleTF: label('邮件'), bottomBox: row({}, { deleteBtn: button('删除') }) },
  { w: 640, h: 900 },
);

@component('SampleBoundView')
class SampleBoundView extends SampleH {
  override onLoad(): void {
    this.loadedWith = this.deleteBtn;
  }
}

test('a view finds its elements in typed fields, those inside boxes too, before it loads', () => {
  const node = prefabOf(SampleBoundView).instantiate();
  const view = node.getComponent(SampleBoundView) as SampleBoundView;
  expect([node.name, node.w, SampleBoundView.SINGLE]).toEqual(['SampleBoundView', 640, true]);
  expect(view.deleteBtn.parent).toBe(view.bottomBox);
  expect(view.loadedWith).toBeUndefined();

  const scene = new Node('scene');
  scene.setSceneRoot(true);
  scene.addChildLast(node);
  expect(view.loadedWith).toBe(view.deleteBtn);
  // @ts-expect-error a name that the layout lacks does not compile
  expect(view.deletBtn).toBeUndefined();
});
