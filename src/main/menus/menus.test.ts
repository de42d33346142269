import { beforeEach, expect, test, vi } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { Listener } from '#framework/core/Listener';
import { MainUIMgr } from '#framework/MainUIMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SdkFacade } from '#login/channel/SdkFacade';
import { rows } from '#tables/core/TableWriter';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { frames, ms, startGui } from '#test/startGui';
import { useFunctions } from '#test/useFunctions';
import { useTables } from '#test/useTables';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { NEWS_HEIGHT, newsTop } from '#ui/layers/newsTop';
import { createView } from '#ui/layout/bind';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { BaseMainBtn } from '../buttons/BaseMainBtn';
import { MainStorageDrawerView } from '../buttons/MainStorageDrawerView';
import { ROUND_BUTTON } from '../buttons/pieces';
import { UiSettingType } from '../opening/UiSettingType';
import { MainLeftSwiper } from '../widgets/MainLeftSwiper';
import { MainMoreMenuView } from './MainMoreMenuView';
import { MainSideMenuBar } from './MainSideMenuBar';
import { MainSideMenuView } from './MainSideMenuView';
import { sideBarRows } from './sideBarRows';

const SETTINGS = [
  { id: 'OUT_2', type: 'RIGHT_OUT', sort: 900 },
  { id: 'OUT_1', type: 'RIGHT_OUT', sort: 1 },
  { id: 'CHARGE_CARD', type: 'RIGHT_IN', sort: 3 },
  { id: 'IN_1', type: 'RIGHT_IN', sort: 2 },
  { id: 'SALE', type: 'LEFT_OUT' },
  { id: 'BOX', type: 'LEFT_OUT.ANY_NAME', storageBoxData: ['CHILD_2', 'CHILD_1'] },
  { id: 'CHILD_1', sort: 1 },
  { id: 'CHILD_2', sort: 2 },
  { id: 'LEFT_1', type: 'LEFT_IN' },
  { id: 'MORE_1', type: 'More', sort: 1 },
  { id: 'MORE_2', type: 'More', sort: 2 },
  ...[1, 2, 3].map((sort) => ({ id: `CARD_${sort}`, type: 'SWIPER_LEFT', sort })),
];
const LEFT = { uiTypeOut: UiSettingType.LEFT_OUT, uiTypeIn: UiSettingType.LEFT_IN, isDrawer: true };

let closed: Set<string>;
let opened: unknown[];
let news: Listener;
let saleEnd: number;

class Win extends CBaseWin {
  static override openUI(param?: unknown): void {
    opened.push(...[param].flat(2));
  }
}

class SaleBtn extends BaseMainBtn {
  override onSetData(): void {
    this.setCountDown(saleEnd);
  }
}

beforeEach(() => {
  closed = new Set();
  opened = [];
  news = new Listener();
  saleEnd = 0;
  startGui();
  useTables(
    rows(
      UiSettingLO,
      SETTINGS.map((row) => ({ ...row, title: row.id })),
    ),
  );
  useFunctions({
    opens(r) {
      for (const { id } of SETTINGS) r.regOpenView(id, Win, () => !closed.has(id), id);
    },
    buttons: (r) => r.regComponent('SALE', SaleBtn),
    menuEvents: (r) => r.reg(news, 'CHANGE'),
  });
});

function show<View extends Component>(viewCls: new () => View, settings: Partial<View> = {}): View {
  const view = Object.assign(createView(viewCls), settings);
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(view);
  frames(2);
  return view;
}

function close(...uiIds: string[]): void {
  closed = new Set(uiIds);
  news.event('CHANGE');
  frames(2);
}

function drag(node: Node, distance = 0): void {
  const { x, y } = middleOnScreen(node);
  TouchInput.ins.start(x, y);
  TouchInput.ins.move(x + distance, y);
  frames();
  TouchInput.ins.end(x + distance, y);
  frames(2);
}

const tap = (node: Node | undefined) => drag(node as Node);
const namesIn = (node: Node) => node.children.map((child) => child.name);

test('a column unfolds further buttons after the others, and follows functions that open and close', () => {
  const menu = show(MainSideMenuView);
  expect(namesIn(menu.btnOutRoot)).toEqual(['OUT_1', 'OUT_2']);
  close('OUT_1');
  tap(menu.getPickBtn().node);
  close();
  expect(namesIn(menu.btnOutRoot)).toEqual(['OUT_1', 'OUT_2', 'IN_1', 'CHARGE_CARD']);
  tap(menu.getBtn('IN_1')?.node);
  expect(opened).toEqual(['IN_1']);
  tap(menu.getPickBtn().node);
  expect(namesIn(menu.btnOutRoot)).toEqual(['OUT_1', 'OUT_2']);
});

test('one drawer closes the other; an empty one has no fold button; a channel in review has no month card', () => {
  vi.spyOn(SdkFacade, 'checkFlag').mockImplementation((flag) => flag === 'SH_ON');
  const right = show(MainSideMenuView, { isDrawer: true });
  const left = show(MainSideMenuView, { ...LEFT, exclusiveViews: [right] });
  right.onPackUp();
  left.onPackUp();
  ms(400);
  expect([left.panel.visible, right.panel.visible]).toEqual([true, false]);
  expect(namesIn(right.btnInRoot)).toEqual(['IN_1']);
  close('IN_1');
  expect(right.getPickBtn().visible).toBe(false);
});

test('an open drawer leaves room for the line of news', () => {
  vi.spyOn(MainUIMgr.ins, 'isInMain').mockReturnValue(true);
  expect(show(MainSideMenuView, LEFT).drawerBox.wtop).toBeGreaterThanOrEqual(newsTop() + NEWS_HEIGHT);
});

test('a tap beside an open drawer folds it and reaches what lies there', () => {
  const menu = show(MainSideMenuView, { isDrawer: true });
  const beside = menu.getBtn('OUT_1')?.node;
  menu.onPackUp();
  ms(400);
  tap(menu.panel);
  menu.onPackUp();
  ms(400);
  tap(beside);
  expect([menu.getMenuState(), opened]).toEqual([menu.uiTypeOut, ['OUT_1']]);
});

test('a drawer has no fold button for an event whose function is still closed', () => {
  vi.spyOn(BaseMainBtn, 'checkIsShow').mockReturnValue(true);
  closed.add('LEFT_1');
  expect(show(MainSideMenuView, LEFT).getPickBtn().visible).toBe(false);
});

test('the more menu adds functions that open later at its end, and closes when one is chosen', () => {
  closed.add('MORE_1');
  const menu = show(MainMoreMenuView);
  close();
  tap(menu.getSwitchBtn().node);
  expect(namesIn(menu.btnRoot)).toEqual(['MORE_2', 'MORE_1']);
  tap(menu.getMenuBtn('MORE_1')?.node);
  expect([opened, menu.isShowMenu]).toEqual([['MORE_1'], false]);
});

test('a box shows its children in a drawer, or opens the only one that is open', async () => {
  const box = show(MainSideMenuView, LEFT).getBtn('BOX');
  tap(box?.node);
  await vi.waitFor(() => expect(TipsMgr.isShow(MainStorageDrawerView)).toBe(true));
  const drawer = TipsMgr.ins.tips as MainStorageDrawerView;
  expect(namesIn(drawer.contentBox)).toEqual(['CHILD_1', 'CHILD_2']);
  const edges = [drawer.node.worldX - drawer.w / 2, (box?.node.worldX ?? 0) + ROUND_BUTTON.w / 2];
  expect(edges[0]).toBeGreaterThanOrEqual(edges[1]);
  close('CHILD_1');
  expect(namesIn(drawer.contentBox)).toEqual(['CHILD_2']);
  TipsMgr.ins.removeStackOnce();
  tap(box?.node);
  expect([box?.nameTF.text, opened]).toEqual(['CHILD_2', ['CHILD_2']]);
});

test('a tap beside the drawer of a box closes it and gets through; a tap on the box only closes it', async () => {
  const menu = show(MainSideMenuView, LEFT);
  const box = menu.getBtn('BOX')?.node;
  const isOpen = () => TipsMgr.isShow(MainStorageDrawerView);
  tap(box);
  await vi.waitFor(() => expect(isOpen()).toBe(true));
  tap(box);
  expect(isOpen()).toBe(false);
  tap(box);
  await vi.waitFor(() => expect(isOpen()).toBe(true));
  tap(menu.getBtn('SALE')?.node);
  expect([isOpen(), opened]).toEqual([false, ['SALE']]);
});

test('a caption keeps counting down through refreshes, and is the title again at the end', () => {
  hostSources.now = () => App.timer.currTimer;
  saleEnd = TimerMgr.time + 3500;
  const button = show(MainSideMenuView, LEFT).getBtn('SALE');
  ms(1100);
  close();
  expect(button?.nameTF.text).toBe('00:00:02');
  ms(3500);
  expect(button?.nameTF.text).toBe('SALE');
});

test.each([
  ['abc', '1234567', { outList: 'abc76', inList: '1234', overflow: '5' }],
  ['abcdef', '1', { outList: 'abcde', inList: '1', overflow: 'f' }],
  ['ab', '12', { outList: 'ab12', inList: '', overflow: '' }],
])('the side bar deals %s and %s to its rows', (alwaysShown, onDemand, expected) => {
  const dealt = Object.entries(sideBarRows([...alwaysShown], [...onDemand]));
  expect(Object.fromEntries(dealt.map(([name, list]) => [name, list.join('')]))).toEqual(expected);
});

test('the side bar follows an event a moment later', () => {
  const bar = show(MainSideMenuBar);
  close('IN_1');
  expect(namesIn(bar.outMenuNode)).toEqual(['OUT_1', 'IN_1', 'CHARGE_CARD', 'OUT_2']);
  ms(100);
  expect(namesIn(bar.outMenuNode)).toEqual(['OUT_1', 'CHARGE_CARD', 'OUT_2']);
});

test.each([
  [20, 'CARD_1', ['CARD_1']],
  [21, 'CARD_3', []],
  [-21, 'CARD_2', []],
])('a drag of %i on the swiper ends on %s', (distance, current, expected) => {
  const swiper = show(MainLeftSwiper);
  drag(swiper.node, distance);
  ms(600);
  expect([swiper.isCurrentCard(current), opened]).toEqual([true, expected]);
});

test('the swiper moves on by itself however many events come, and stands still with one card', () => {
  const swiper = show(MainLeftSwiper);
  const round = () => {
    for (let second = 0; second < 10; second++) {
      ms(1000);
      close(...closed);
    }
    return swiper.cardTwo.lo?.id;
  };
  expect([round(), round(), round()]).toEqual(['CARD_2', 'CARD_3', 'CARD_1']);
  close('CARD_1', 'CARD_3');
  expect([round(), swiper.containerBox.x]).toEqual(['CARD_2', 0]);
});

test('a card that becomes due by the clock joins the swiper without an event', () => {
  close('CARD_1');
  const swiper = show(MainLeftSwiper);
  closed = new Set();
  ms(60_000);
  expect(swiper.getCard('CARD_1')).toBeDefined();
});
