import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { recordTips } from '#test/recordTips';
import { frames, ms, startGui } from '#test/startGui';
import { useSampleTables } from '#test/useTables';
import { LayerType } from '#ui/layers/LayerType';
import { createView } from '#ui/layout/bind';
import { GmNetCmd } from '../GmNetCmd';
import { moduleDifferences } from './commands/attrReport';
import { DebugCommands } from './DebugCommands';
import '#model/reward/parsers/index';
import { DebugFloatBtn } from '../DebugFloatBtn';
import { DebugInputItem } from './view/DebugInputItem';
import { DebugRewardWin } from './view/DebugRewardWin';
import { DebugWin } from './view/DebugWin';
import { partsOf } from './view/rewardTabs';

const topLayer = () => App.gui.getLayerByName(LayerType.TOP);

beforeEach(() => {
  App.config.setChanelConfig({ default: { flags: [] } });
  startGui();
});

afterEach(() => vi.restoreAllMocks());

test('the floating button hugs the nearer side, opens the tools with a double tap and makes a debug build', async () => {
  let now = 10_000;
  vi.spyOn(hostSources, 'now').mockImplementation(() => now);
  DebugFloatBtn.openUI();
  expect([App.config.isDebug, topLayer()?.getComponentInChildren(DebugFloatBtn)]).toEqual([false, null]);
  DebugFloatBtn.openView();
  ms(600);
  const button = topLayer()?.getComponentInChildren(DebugFloatBtn) as DebugFloatBtn;
  expect([App.config.isDebug, button.x]).toEqual([true, -340]);
  const finger = { getUILocation: () => topLayer()?.localToWorld({ x: 1, y: 50 }) };
  for (const type of [NodeEvent.TOUCH_START, NodeEvent.TOUCH_MOVE, NodeEvent.TOUCH_END])
    button.node.event(type, finger);
  ms(600);
  expect([button.x, DebugWin.showing()]).toEqual([340, false]);
  const press = async (laterMs: number) => {
    now += laterMs;
    button.node.event(NodeEvent.TOUCH_START, {});
    await vi.dynamicImportSettled();
    frames(1);
    return DebugWin.showing();
  };
  expect([await press(1000), await press(999)]).toEqual([false, true]);
});

test('an input remembers its text', () => {
  const item = () => {
    const view = createView(DebugInputItem);
    topLayer()?.addChildLast(view);
    view.dataSource = { type: 'INPUT', btnName: '跳关', inputPrompt: '编号', btnFunc: (text) => heard.push(text) };
    view.show();
    return view;
  };
  const heard: string[] = [];
  const first = item();
  first.input.text = '1203';
  first.okBtn.node.event(NodeEvent.TOUCH_END, { currentTarget: first.okBtn.node });
  expect([heard, item().input.text]).toEqual([['1203'], '1203']);
});

test('a command that can do nothing says why', () => {
  const shown = recordTips();
  DebugCommands.jumpMainline('0');
  DebugCommands.debug_specify('999_1_1');
  expect(shown.toasts).toEqual(['没有关卡0', '没有奖励类型999']);
});

test.each([
  ['hello', '新邮件', 'hello', '0_2_1,0_0_1,1_0_1'],
  ['hello_title_0_2_5', 'title', 'hello', '0_2_5'],
])('the mail "%s"', (text, title, content, rewards) => {
  const send = vi.spyOn(GmNetCmd.ins, 'sendSystemEmail').mockReturnValue();
  DebugCommands.contentFun(text);
  expect(send).toHaveBeenCalledExactlyOnceWith(title, content, 120, -2, rewards);
});

test('rewards are found by name and by number, and taken away with a negative amount', async () => {
  await useSampleTables();
  expect(partsOf('VIP_EXP_3')).toEqual({ type: 6, code: 3 });
  const reward = vi.spyOn(GmNetCmd.ins, 'reward').mockReturnValue();
  DebugRewardWin.openUI();
  ms(400);
  const window = App.gui.getUI(DebugRewardWin) as DebugRewardWin;
  const search = (text: string) => {
    window.seachInput.text = text;
    window.seachBtn.node.event(NodeEvent.TOUCH_END, { currentTarget: window.seachBtn.node });
    return window.rewardList.array.map((each) => each.code);
  };
  const all = search('');
  expect([search('0'), search('金创药'), new Set(search('1001'))]).toEqual([all, [1001], new Set([1001])]);
  frames(1);
  const row = window.rewardList.node.getComponentInChildren<{
    amountInput: { text: string };
    getBtn: { node: { event(type: string, touch: object): void } };
  }>('DebugRewardBox');
  for (const amount of ['-5', 'abc']) {
    if (row) row.amountInput.text = amount;
    row?.getBtn.node.event(NodeEvent.TOUCH_END, {});
  }
  expect(reward.mock.calls).toEqual([
    ['ITEM', 1001, -5],
    ['ITEM', 1001, 1],
  ]);
});

test('attributes are compared module by module', () => {
  const client = { WING: { HP: 5 }, EQUIP: { HP: 1, ATTACK: 2 }, EMPTY: {} };
  expect(moduleDifferences(client, { EQUIP: { HP: 1, ATTACK: 3 } })).toBe(
    '| 模块: EQUIP : 客户端 -> 服务端\nATTACK: 2 -> 3\n| 客户端有，服务端没有 : WING',
  );
  expect(moduleDifferences({ EQUIP: { HP: 1 } }, { EQUIP: { HP: 1 } })).toBe('');
});
