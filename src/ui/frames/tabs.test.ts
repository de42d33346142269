import { beforeEach, expect, test } from 'vitest';
import { Host } from '#engine/host/Host';
import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { rows } from '#tables/core/TableWriter';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { frames, startGui } from '#test/startGui';
import { useTables } from '#test/useTables';
import { CBaseView } from '../base/CBaseView';
import { LayerType } from '../layers/LayerType';
import { arrangeView, bind, createView } from '../layout/bind';
import { UIHooks } from '../UIHooks';
import { CommonFrameContentView } from './CommonFrameContentView';
import { CommonFramView } from './CommonFramView';
import { CommonFullView } from './CommonFullView';
import { CommonTabListScript } from './CommonTabListScript';
import { ContentSwitch } from './ContentSwitch';
import { NamedTab } from './NamedTab';
import { TabData } from './TabData';

let updates: unknown[][];

class PageBase extends bind(CBaseView, {}, { w: 100, h: 100 }) {
  onUpdate(...data: unknown[]): void {
    updates.push(data);
  }
}

@component('TabsTestPage')
class Page extends PageBase {}

@component('TabsTestOtherPage')
class OtherPage extends PageBase {}

const IDS = Array.from({ length: 10 }, (_, i) => `TAB_${i}`);
const tabsOf = (ids: string[]) => ids.map((id, i) => new TabData(id, i ? OtherPage : Page, [id]));

function show<T extends CBaseView>(cls: new () => T): T {
  const view = createView(cls);
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(view);
  frames(1);
  return view;
}

/** Names of the visible nodes in a box. */
const shownIn = (box: Node) => box.children.filter((node) => node.visible).map((node) => node.name);

/** Waits for views to load, which takes a moment even if their bundle is loaded. */
const settle = () => new Promise<void>((resolve) => setImmediate(resolve));

beforeEach(() => {
  updates = [];
  useTables(
    rows(
      UiSettingLO,
      IDS.map((id) => ({ id, title: `窗口|${id}`, conditionID: id })),
    ),
  );
  startGui();
});

test('a title of two parts names window and tab; without a link the UI id is the key of the red point', () => {
  useTables(
    rows(UiSettingLO, [
      { id: 'A', title: '行囊|物品' },
      { id: 'B', title: '邮件', linkRedPointID: 'MAIL' },
    ]),
  );
  const read = (id: string) => {
    const { name, tabName, redPointName, helpId } = new TabData(id, Page);
    return [name, tabName, redPointName, helpId];
  };
  expect([read('A'), read('B')]).toEqual([
    ['行囊', '物品', 'A', undefined],
    ['邮件', '邮件', 'MAIL', undefined],
  ]);
});

test('on a mini game’s host, tabs with currencies have a row for them below the title', async () => {
  useTables(
    rows(UiSettingLO, [
      { id: 'TAB_0', titlePath: 'title', currencyTypes: ['GOLD'] },
      { id: 'TAB_1', titlePath: 'title' },
    ]),
  );
  Host.onMiniGame = true;
  const frame = show(CommonFullView);
  frame.setData(tabsOf(['TAB_0', 'TAB_1']));
  await settle();
  const top = () => frame.sheetBox.y + frame.sheetBox.h / 2;
  const withRow = top();
  frame.setData(tabsOf(['TAB_0', 'TAB_1']), 1);
  await settle();
  expect([frame.titleView.h, top() - withRow]).toEqual([96, 56]);
});

test('a tab that no table knows shows its own name as title, or keeps that of the window', async () => {
  useTables(rows(UiSettingLO, [{ id: 'TAB_0', titlePath: 'title' }]));
  const frame = show(CommonFramView);
  frame.setData([...tabsOf(['TAB_0', 'TAB_1']), new NamedTab('TAB_2', '好友|黑名单', Page)]);
  await settle();
  const { titleImg, titleTF } = frame.contentView;
  const titleOf = (index: number) => {
    frame.selectIndex = index;
    return titleImg.__nx_skin || titleTF.text;
  };
  expect([1, 2, 0].map(titleOf)).toEqual(['title', '好友', 'title']);
});

test('a tab list leaves out tabs that are not visible yet, and a locked tab stays unselected', async () => {
  UIHooks.checkShowCondition = (id) => id !== 'TAB_1';
  UIHooks.checkCondition = (id) => id !== 'TAB_2';
  const bar = show(CommonTabListScript);
  bar.setData(tabsOf(['TAB_0', 'TAB_1', 'TAB_2', 'TAB_3']));
  await settle();
  const tap = (index: number) => bar.tabList.children[index]?.event(NodeEvent.TOUCH_END, {});
  tap(1);
  expect([shownIn(bar.tabList).length, bar.selectIndex, updates]).toEqual([3, 0, [['TAB_0']]]);
  bar.checkStopClick(() => true);
  tap(2);
  expect(bar.selectIndex).toBe(0);
  bar.checkStopClick(() => false);
  tap(2);
  await settle();
  expect([bar.selectIndex, shownIn(bar.viewBox), bar.getCurrentSelectView()?.node.name]).toEqual([
    2,
    ['TabsTestOtherPage'],
    'TabsTestOtherPage',
  ]);
});

test.each([CommonTabListScript, CommonFramView])('a tab that is removed hides its view: %o', async (cls) => {
  const frame = show<CommonTabListScript | CommonFramView>(cls);
  frame.setData(tabsOf(['TAB_0', 'TAB_1']), 1);
  await settle();
  frame.setData(tabsOf(['TAB_0']));
  await settle();
  expect([shownIn(frame.viewBox), frame.getCurrentSelectView()?.node.name]).toEqual([['TabsTestPage'], 'TabsTestPage']);
});

test.each([CommonTabListScript, CommonFramView, CommonFullView])(
  'a view that is loaded after its tab was left stays hidden: %o',
  async (cls) => {
    const frame = show<CommonTabListScript | CommonFramView | CommonFullView>(cls);
    frame.setData(tabsOf(['TAB_0', 'TAB_1']));
    frame.selectIndex = 1;
    await settle();
    expect([shownIn(frame.viewBox), updates]).toEqual([['TabsTestOtherPage'], [['TAB_1']]]);
  },
);

test('a locked tab of a frame is grey, and a tap on it says what opens it', () => {
  const told: unknown[] = [];
  UIHooks.checkCondition = (id, showTips) => {
    if (showTips && id === 'TAB_1') told.push(id);
    return id !== 'TAB_1';
  };
  const frame = show(CommonFramView);
  frame.setData(tabsOf(['TAB_0', 'TAB_1']));
  const locked = frame.getBtnByUIID('TAB_1');
  expect([locked?.bgImg.gray, frame.getBtnByUIID('TAB_0')?.bgImg.gray, told]).toEqual([true, false, []]);
  expect([locked?.lockImg.visible, locked?.lockImg.gray]).toEqual([true, false]);
  locked?.node.event(NodeEvent.TOUCH_END, {});
  expect([frame.selectIndex, told]).toEqual([0, ['TAB_1']]);
});

test.each([CommonTabListScript, CommonFramView])('a tab is no longer grey when its function opens: %o', (cls) => {
  UIHooks.checkCondition = (id) => id !== 'TAB_1';
  const frame = show<CommonTabListScript | CommonFramView>(cls);
  frame.setData(tabsOf(['TAB_0', 'TAB_1']));
  const isGrey = () => frame.getBtnByUIID('TAB_1')?.bgImg.gray;
  expect(isGrey()).toBe(true);
  UIHooks.checkCondition = () => true;
  App.timer.step(1000);
  expect(isGrey()).toBe(false);
});

test('many tabs scroll to the selected one', () => {
  const frame = show(CommonFramView);
  frame.setData(tabsOf(IDS), 5);
  const { tabPanel, tabBox } = frame;
  const share = () => tabPanel.getScrollOffset().x / tabPanel.getMaxScrollOffset().x;
  expect([tabPanel.w, tabBox.w, share()]).toEqual([608, 10 * 132 - 4, 0.5]);
  frame.getScrollViewByUIID('TAB_9');
  expect(share()).toBe(1);
  frame.setData(tabsOf(['TAB_0', 'TAB_1']), 7);
  expect([tabPanel.w, frame.selectIndex]).toEqual([260, 0]);
});

test('a single tab can be shown without a row of tabs, and closing the frame drops the selection', async () => {
  const frame = show(CommonFramView);
  frame.setData(tabsOf(['TAB_0']), 0, true);
  await settle();
  expect([shownIn(frame.tabBox), shownIn(frame.viewBox), frame.checkBtnByUIID('TAB_0')]).toEqual([
    [],
    ['TabsTestPage'],
    true,
  ]);
  frame.node.active = false;
  expect([frame.selectIndex, shownIn(frame.viewBox)]).toEqual([-1, []]);
});

test('two tabs stay in the middle of their window when that becomes higher', () => {
  const list = show(CommonTabListScript);
  list.setData(tabsOf(['TAB_0', 'TAB_1']));
  const { w } = list.tabPanel;
  list.h += 200;
  arrangeView(list.node);
  expect([w < list.w, list.tabPanel.w, list.tabPanel.x]).toEqual([true, w, 0]);
});

test('a view that took the place of another fills their box, also after the screen has changed', async () => {
  const box = new Node('box').size(600, 900);
  const content = new ContentSwitch('TAB_0');
  for (const view of [Page, OtherPage]) content.show(box, view);
  await settle();
  box.h = 700;
  expect(box.children.find((node) => node.visible)?.h).toBe(700);
});

test.each([
  [110, 'img_1ji_btd01'],
  [111, 'img_1ji_btd02'],
])('a title %i wide stands on %s', (width, plate) => {
  const head = show(CommonFrameContentView);
  head.titleImg.w = width;
  expect([head.titleDiImg.__nx_skin, head.helpBtn.x]).toEqual([plate, width / 2 + head.helpBtn.w / 2 + 10]);
});
