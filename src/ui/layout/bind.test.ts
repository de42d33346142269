import { expect, test } from 'vitest';
import type { Button } from '#engine/controls/Button';
import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import type { VList } from '../list/VList';
import { arrangeView, bind, createView, fitList, fitView, giveRoom, prefabOf } from './bind';
import { box, button, column, label, list, repeat, row, scroll, stack, template, title, view } from './pieces';

class SampleBase extends Component {
  static SINGLE = true;
  loadedWith: Button | undefined;
  closeSelf(): void {}
}
class SampleWindow extends SampleBase {
  static NX_FLAG = 'CBaseWin';
}
class SampleScene extends SampleBase {
  static NX_FLAG = 'CBaseScene';
}

const square = (size: number, place = {}) => box({ w: size, h: size, ...place });
const place = (target: Node | Component) => [target.x, target.y, target.w, target.h];

const SampleH = bind(
  SampleBase,
  { titleTF: label('邮件'), bottomBox: row({}, { deleteBtn: button('删除') }) },
  { w: 640 },
);

@component('SampleBoundView')
class SampleBoundView extends SampleH {
  override onLoad(): void {
    this.loadedWith = this.deleteBtn;
  }
}

@component('SampleListView')
class SampleListView extends bind(
  SampleBase,
  { nameTF: label('邮件'), itemList: list(() => SampleBoundView) },
  { h: 500 },
) {}

test('a view has its elements in typed fields, including those inside boxes, before it loads', () => {
  const node = prefabOf(SampleBoundView).instantiate();
  const view = node.getComponent(SampleBoundView) as SampleBoundView;
  expect([node.name, node.w, SampleBoundView.SINGLE]).toEqual(['SampleBoundView', 640, true]);
  expect(view.deleteBtn.parent).toBe(view.bottomBox);
  expect(view.loadedWith).toBeUndefined();
  Director.ins.root.addChildLast(node);
  expect(view.loadedWith).toBe(view.deleteBtn);
  // @ts-expect-error the layout has no element with this name
  expect(view.deletBtn).toBeUndefined();
  const plain = createView(bind(SampleBase, { okBtn: button('好') }));
  // @ts-expect-error nor has it one if an element could have had children
  expect([plain.okBtn.w > 0, plain.okBtm]).toEqual([true, undefined]);
});

test.each([
  ['twice in one layout, across boxes', () => bind(SampleBase, { okBtn: box(), bottomBox: row({}, { okBtn: box() }) })],
  ['again in a view on another view', () => bind(SampleBoundView, { deleteBtn: box() })],
  ['as a member of the base class', () => bind(SampleBase, { node: box(), closeSelf: box() })],
])('a name given %s fails where the layout is defined, and the error says what to do', (_, write) => {
  expect(write).toThrow(/"(okBtn|deleteBtn|closeSelf)" is already the name .* rename this one/);
});

test('elements follow each other; growing ones take the rest, and those with a place stand there', () => {
  const H = bind(
    SampleBase,
    {
      headBox: square(100),
      mainBox: column(
        { grow: true, fill: true, align: 'start', gap: 0 },
        { firstBox: square(40), secondBox: square(20) },
      ),
      badgeBox: square(10, { x: 5, y: 7 }),
      footBox: row({ gap: 20 }, { leftBox: square(40), rightBox: square(60, { scale: 0.5 }) }),
    },
    { w: 200, h: 400, gap: 10, pad: 20 },
  );
  const view = createView(H);
  expect(place(view.headBox)).toEqual([0, 130, 100, 100]);
  expect(place(view.mainBox)).toEqual([0, -30, 160, 200]);
  expect([view.firstBox.x, view.secondBox.x, view.firstBox.y, view.secondBox.y]).toEqual([-60, -70, 80, 50]);
  expect(place(view.badgeBox)).toEqual([5, 7, 10, 10]);
  expect([...place(view.footBox), view.leftBox.x, view.rightBox.x]).toEqual([0, -160, 90, 40, -25, 30]);
});

test('a window is as high as its elements, has a ribbon for its title, and closes with its button', () => {
  const closed: unknown[] = [];
  class Window extends bind(SampleWindow, {
    titleTF: title('邮件'),
    textTF: label('', { h: 200 }),
    okBtn: button('好'),
  }) {
    override closeSelf(): void {
      closed.push(this);
    }
  }
  const window = createView(Window);
  Director.ins.root.addChildLast(window);
  Director.ins.step(0.016);
  expect([window.w, window.h]).toEqual([640, 104 + 200 + 16 + 80 + 40]);
  expect(window.titleTF.y).toBeGreaterThan(160);
  const corner = window.node.getChildByName('closeBtn') as Node;
  TouchInput.ins.start(corner.x, corner.y);
  TouchInput.ins.end(corner.x, corner.y);
  expect(closed).toEqual([window]);
});

test('a scene places its elements again on another screen, except those that code has moved', () => {
  const H = bind(
    SampleScene,
    { topBox: square(100), mainBox: box({ grow: true, fill: true }), endBox: square(100) },
    { gap: 0 },
  );
  const scene = createView(H);
  scene.topBox.x = 50;
  scene.node.size(720, 1600);
  expect([place(scene.topBox), place(scene.mainBox), place(scene.endBox)]).toEqual([
    [50, 590, 100, 100],
    [0, 0, 720, 1400],
    [0, -750, 100, 100],
  ]);
  fitView(scene.node);
  expect([scene.node.h, scene.mainBox.h]).toEqual([1600, 1400]);
});

test('a fitted view leaves no room for hidden elements, until they are visible again', () => {
  const box10 = () => box({ w: 10, h: 10 });
  const view = createView(bind(Component, { a: box10(), b: box10(), c: box10() }, { gap: 5 }));
  const state = () => [view.h, view.a.y, view.c.y];
  expect(state()).toEqual([40, 15, -15]);
  view.b.visible = false;
  fitView(view.node);
  expect(state()).toEqual([25, 7.5, -7.5]);
  view.b.visible = true;
  fitView(view.node);
  expect(state()).toEqual([40, 15, -15]);
});

test('margins are kept in a view that is fitted again', () => {
  const view = createView(bind(Component, { a: square(10), b: square(10), back: box({ sidedAlign: 0 }) }, { gap: 0 }));
  Director.ins.root.addChildLast(view);
  Director.ins.step(0.016);
  const first = view.back.h;
  view.b.visible = false;
  fitView(view.node);
  Director.ins.step(0.016);
  expect([first, view.back.h]).toEqual([20, 10]);
});

test('a box without elements places nodes that code adds, and a scroll view grows with it', () => {
  const H = bind(SampleBase, { cellBox: row({ gap: 10 }), textPanel: scroll({ h: 100, gap: 0 }) }, { w: 300, h: 300 });
  const view = createView(H);
  Director.ins.root.addChildLast(view);
  for (const size of [20, 40]) {
    view.cellBox.addChildLast(new Node().size(size, size));
    view.textPanel.content?.addChildLast(new Node().size(size * 4, size * 4));
  }
  Director.ins.step(0.016);
  expect([view.cellBox.w, ...view.cellBox.children.map((node) => node.x)]).toEqual([70, -25, 15]);
  expect([view.textPanel.content?.h, view.textPanel.getMaxScrollOffset().y]).toEqual([240, 140]);
});

test('views inside a view, lists and templates are made from their classes', () => {
  const H = bind(SampleBase, {
    partView: view(() => SampleBoundView, { w: 300 }),
    itemPrefab: template(() => SampleBoundView),
    itemList: list(() => SampleBoundView),
    overBox: stack({}, { lowerBox: square(50), upperBox: square(20) }),
  });
  const made = createView(H);
  expect([made.partView.w, made.partView.titleTF.text]).toEqual([300, '邮件']);
  expect(made.itemPrefab.instantiate().getComponent(SampleBoundView)).not.toBeNull();
  Director.ins.root.addChildLast(made);
  made.itemList.array = [1, 2];
  Director.ins.step(0.016);
  expect(made.itemList.getCell(1)?.getComponent(SampleBoundView)).not.toBeNull();
  expect([place(made.overBox).slice(2), made.upperBox.y]).toEqual([[50, 50], 0]);
});

test('the sign of an empty list is never higher than the list', () => {
  const lists = [120, 240].map(
    (h) => createView(bind(SampleBase, { lowList: list(() => SampleBoundView, { h, empty: '暂无' }) })).lowList,
  );
  const signs = lists.map(({ emptyStateView }) => emptyStateView as Node);
  expect(signs.map(({ h }, index) => h <= lists[index].h)).toEqual([true, true]);
});

test('margins are kept in a box that grows when its view gets more room', () => {
  const H = bind(
    SampleBase,
    { sheetBox: stack({ grow: true, w: 100 }, { footBox: square(20, { wbottom: 10 }) }) },
    { h: 200 },
  );
  const made = createView(H);
  Director.ins.root.addChildLast(made);
  Director.ins.step(0.016);
  arrangeView(made.size(100, 400).node);
  Director.ins.step(0.016);
  expect(made.footBox.y).toBe(-180);
});

test.each<[string, () => new () => Component, number]>([
  ['of its own', () => bind(SampleBase, { itemList: list(() => SampleBoundView) }, { h: 500 }), 1],
  ['in a view in it', () => bind(SampleBase, { partView: view(() => SampleListView), okBtn: button('好') }), 1],
  ['that is short', () => bind(SampleBase, { itemList: list(() => SampleBoundView, { h: 200 }) }), 0],
  [
    'that keeps its height',
    () => bind(SampleBase, { itemList: list(() => SampleBoundView, { h: 500, grow: false }) }),
    0,
  ],
])('more room goes to a list %s', (_, layout, share) => {
  const { node } = createView(layout());
  const made = node.getComponentInChildren<VList>('VList') as VList;
  const before = [node.h, made.h];
  giveRoom(node, 300);
  expect([node.h, made.h]).toEqual(before.map((height) => height + share * 300));
});

test('a view in a window keeps its room when it is measured again', () => {
  const H = bind(SampleBase, { itemList: list(() => SampleBoundView) }, { h: 500 });
  const { node, partView } = createView(bind(SampleBase, { partView: view(() => H) }));
  giveRoom(node, 300);
  fitView(partView.node);
  expect([partView.node.h, partView.itemList.h]).toEqual([800, 800]);
});

test('a view that was fitted to its list gets no more room, also if the list is full', () => {
  const { node, itemList } = createView(bind(SampleBase, { itemList: list(() => SampleBoundView, { h: 400 }) }));
  itemList.array = Array<number>(50).fill(0);
  fitList(node, itemList, 400);
  const { h } = node;
  giveRoom(node, 300);
  expect([node.h, itemList.h]).toEqual([h, 400]);
});

test('a row that code fills keeps its width, and has its full size again when everything fits', () => {
  const options = { flow: 'row', w: 1300, gap: 20 } as const;
  const { rowBox } = createView(bind(SampleBase, { rowBox: repeat(() => SampleBoundView, options) }));
  const shown = (count: number) => {
    rowBox.show(Array<number>(count).fill(0), () => {});
    return [rowBox.scaleX, rowBox.w * rowBox.scaleX, ...rowBox.items.map(({ x }) => x)];
  };
  expect([shown(4), shown(2)]).toEqual([
    [1300 / 2620, 1300, -990, -330, 330, 990],
    [1, 1300, -330, 330],
  ]);
});
