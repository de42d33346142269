import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { takeReportedErrors } from '#test/failures';
import { isLit } from '#test/isLit';
import { startGui } from '#test/startGui';
import { useFunctions } from '#test/useFunctions';
import { useTables } from '#test/useTables';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { openSelector } from '#ui/openSelector';
import { StorageBoxMgr } from '../storage/StorageBoxMgr';
import { StorageTab } from '../storage/StorageTab';
import type { OpenRegistry } from './OpenUITable';
import { RedPointTreeReg } from './RedPointTreeReg';
import { UiSettings } from './UiSettings';

let opened: unknown[];

class Win extends CBaseWin {
  static override openUI(...params: unknown[]): void {
    opened.push(...params);
  }
}

class HiddenTab extends StorageTab {
  override isShow(): boolean {
    return false;
  }
}

const never = [{ type: 'OPEN_SERVER', content: '99999' }];

beforeEach(() => {
  opened = [];
  useTables(
    rows(ConditionSettingLO, [{ id: 'NEVER', conditions: never, showConditoins: never, pop: '未到时候' }]),
    rows(ActivityTypeConfigLO, [{ id: 1, clientType: 'FESTIVAL' }]),
    rows(UiSettingLO, [
      { id: 'A' },
      { id: 'B', type: 'LEFT_IN.X', linkRedPointID: 'B_RED' },
      { id: 'HIDDEN' },
      { id: 'LOCKED', conditionID: 'NEVER' },
      { id: 'FESTIVAL' },
      { id: 'BOX', storageBoxData: ['LOCKED', 'B', 'A'] },
      { id: 'HIDDEN_FIRST', storageBoxData: ['HIDDEN', 'A'] },
      { id: 'ALL_LOCKED', storageBoxData: ['LOCKED'] },
      { id: UiId.TOWER, storageBoxData: ['A'] },
    ]),
  );
  ModuleMgr.ins.isInit = true;
  ConditionMgr.reset();
  vi.spyOn(ConditionMgr, 'checkExpressCondition').mockReturnValue(false);
});

test.each([
  ['a function without a view', 'A', true],
  ['one without a row', 'UNKNOWN', false],
  ['one whose condition fails', 'LOCKED', false],
  ['an activity that is not held, whatever its check says', 'FESTIVAL', false],
  ['a box with an open child', 'BOX', true],
  ['a box whose first open child hides its tab', 'HIDDEN_FIRST', false],
  ['a box without an open child', 'ALL_LOCKED', false],
])('is it open: %s', (_, uiId, isOpen) => {
  useFunctions({
    opens: (r) => r.regOpenView('FESTIVAL', Win, () => true),
    tabs: (r) => r.regView('HIDDEN', CBaseView, HiddenTab),
  });
  expect(MainUIMgr.ins.checkFun(uiId)).toBe(isOpen);
});

test.each([
  [undefined, [[1]], 1],
  [{ tab: 2 }, [[1]], 1],
  [5, [[1]], 1],
  [[3], [3], 3],
  ['2', '2', 2],
])('opened with %j the view gets %j', (args, param, selector) => {
  useFunctions({ opens: (r) => r.regOpenView('A', Win, undefined, 1) });
  MainUIMgr.ins.openFun('A', args);
  expect(opened).toEqual([param]);
  expect(openSelector(opened[0], 0)).toBe(selector);
});

test.each([
  ['LOCKED', '未到时候'],
  ['A', '暂未开启'],
])('a closed function tells the reason once and opens nothing: %s', (uiId, reason) => {
  const toast = vi.spyOn(App.tips, 'toast').mockReturnValue();
  useFunctions({ opens: (r) => r.regOpenView(uiId, Win, () => false) });
  MainUIMgr.ins.openFun(uiId);
  expect(toast.mock.calls).toEqual([[reason]]);
  expect(opened).toEqual([]);
});

test('loops replace fixed rows in their order; the error about a second fixed row names both owners', () => {
  const loop = (order: number) => ({ order, run: (r: OpenRegistry) => r.regOpenView('A', Win, undefined, order) });
  useFunctions(
    { opens: (r) => r.regOpenView('A', Win), loops: [loop(8)] },
    { opens: (r) => r.regOpenView('A', Win), loops: [loop(2)] },
  );
  MainUIMgr.ins.openFun('A');
  expect(opened).toEqual([[[8]]]);
  expect(takeReportedErrors().map(String)).toEqual(['Error: A is opened by entry 1 and by entry 2']);
});

test('when a box that was opened from another box closes, the other one is back', () => {
  useFunctions({ tabs: (r) => r.regView('B', CBaseView).regView('HIDDEN', CBaseView) });
  const openBox = vi.spyOn(StorageBoxMgr, 'openBox');
  vi.spyOn(App.log, 'warn').mockReturnValue();
  vi.spyOn(startGui(), 'closeUI');
  for (const uiId of ['BOX', 'HIDDEN', 'HIDDEN']) MainUIMgr.ins.openFun(uiId);
  openBox.mockClear();
  StorageBoxMgr.closeBox();
  expect(openBox.mock.calls).toEqual([['BOX']]);
  expect(App.gui.closeUI).not.toHaveBeenCalled();
  StorageBoxMgr.closeBox();
  expect(App.gui.closeUI).toHaveBeenCalledOnce();
});

test('red points light those above them in the fixed tree, in the side menus and in the boxes', () => {
  RedPointTreeReg.ins.registerRedPoint();
  useFunctions();
  for (const key of [RedPointId.GEMSTONE_DEPLOY_JEWELY, 'B_RED', 'A']) RedPointMgr.ins.updateRedPoint(key, true);
  RedPointTreeReg.ins.registRedPoint(RedPointId.GEMSTONE, []);
  const keys = [RedPointId.CULTIVATE_ENTER, RedPointId.MAIN_SIDE_LEFT, RedPointId.MAIN_SIDE_RIGHT, 'BOX', UiId.TOWER];
  // The tower's point belongs to the fixed tree, so its box isn't connected to its children.
  expect(keys.filter(isLit)).toEqual([RedPointId.CULTIVATE_ENTER, RedPointId.MAIN_SIDE_LEFT, 'BOX']);
});

test('a function that can only be opened from a menu stands in one, even if its row names none', () => {
  useTables(
    rows(UiSettingLO, [{ id: 'A' }, { id: UiId.TREASURE_BOX }, { id: UiId.BODBIDHARMA_TRAIL, type: 'RIGHT_IN' }]),
  );
  const idsOf = (kind: string) => UiSettings.getByType(kind).map(({ id }) => id);
  expect(['More', 'LEFT_IN', 'RIGHT_IN'].map(idsOf)).toEqual([[UiId.TREASURE_BOX], [], [UiId.BODBIDHARMA_TRAIL]]);
});
