import { expect, test } from 'vitest';
import { GameScreen } from '#engine/camera/GameScreen';
import { TouchInput } from '#engine/input/TouchInput';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { AppInfo } from '#framework/device/AppInfo';
import { frames, startGui } from '#test/startGui';
import { LayerType } from '../layers/LayerType';
import { BattleBuffDetailView } from './BattleBuffDetailView';
import { Direction } from './Direction';
import { centerBeside, chooseDirection } from './placeTips';
import { TipsMgr } from './TipsMgr';

const SCREEN = { w: 720, h: 1280 };
const VIEW = { w: 400, h: 200 };

test.each<[number, number, Direction, number, number]>([
  [0, 0, Direction.LEFT_TO_BOTTOM, -160, -100],
  [300, -1, Direction.LEFT_TO_TOP, 100, 99],
  [-340, 600, Direction.RIGHT_TO_BOTTOM, -140, 500],
  [-1, -630, Direction.RIGHT_TO_TOP, 160, -530],
])('beside %i, %i the tips stand %s', (x, y, direction, centerX, centerY) => {
  expect(chooseDirection({ x, y })).toBe(direction);
  expect(centerBeside({ x, y }, VIEW, SCREEN, direction)).toEqual({ x: centerX, y: centerY });
});

test.each([2, 1598])('on a tall phone a tap at height %i, outside of the layers, closes the tips, too', async (y) => {
  startGui();
  const open = () =>
    TipsMgr.show(App.gui.getLayerByName(LayerType.UI) as Node, BattleBuffDetailView, { name: '', skillDesc: '' });
  await open();
  GameScreen.setWindow(1080, 2400);
  App.appInfo.event(AppInfo.ONSCREENRESIZE);
  // They would stand beside their place.
  expect(TipsMgr.ins.tips).toBeUndefined();
  await open();
  frames(2);
  TouchInput.ins.start(540, y);
  TouchInput.ins.end(540, y);
  expect(TipsMgr.ins.tips).toBeUndefined();
});

test('tips open once beside the tapped node, and close with a tap elsewhere', async () => {
  startGui();
  const button = new Node().pos(200, 100);
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(button);
  const trait = { name: '寒毒', skillDesc: '每回合失去少许气血' };
  const opened = TipsMgr.show(button, BattleBuffDetailView, trait);
  await TipsMgr.show(button, BattleBuffDetailView, trait);
  await opened;
  const view = TipsMgr.ins.tips as unknown as BattleBuffDetailView;
  expect([TipsMgr.ins.tipsStack.length, view.traitNameTF.text, TipsMgr.isShow(BattleBuffDetailView)]).toEqual([
    1,
    '寒毒',
    true,
  ]);
  frames(2);
  TouchInput.ins.start(20, 20);
  TouchInput.ins.end(20, 20);
  expect([TipsMgr.ins.tips, view.parent, TipsMgr.isShow(BattleBuffDetailView)]).toEqual([undefined, null, false]);
  expect(TipsMgr.isShow(BattleBuffDetailView)).toBe(false);
  await TipsMgr.show(button, BattleBuffDetailView, trait);
  expect([TipsMgr.ins.tips, TipsMgr.isShow(BattleBuffDetailView)]).toEqual([view, true]);
});
