import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { ms, startGui } from '#test/startGui';
import { LayerType } from '../layers/LayerType';
import { SpineAnimation } from '../spine/SpineAnimation';
import { PopMsg } from '../toast/PopMsg';

const layer = (type: (typeof LayerType)[keyof typeof LayerType]) => App.gui.getLayerByName(type)!;
const settle = () => new Promise((resolve) => setImmediate(resolve));

beforeEach(async () => {
  startGui();
  App.tips = LaunchHooks.createTips!();
  await settle();
});

test('messages push each other up and disappear by themselves; each text waits only once', () => {
  for (const text of ['a', 'b', 'c']) App.tips.toast(text);
  expect(layer(LayerType.MSG).children.map((toast) => toast.y)).toEqual([180, 120, 60]);
  PopMsg.delayMsg('d', 100);
  PopMsg.delayMsg('d', 100);
  ms(150);
  expect(PopMsg.nowPopNum).toBe(4);
  ms(3000);
  expect([PopMsg.nowPopNum, layer(LayerType.MSG).children.length]).toEqual([0, 0]);
});

test('one sign is shared by all callers, and a lost line keeps it until the line is back', () => {
  const { children } = layer(LayerType.LOADER);
  App.tips.resOpen();
  App.tips.netOpen();
  App.tips.resClose();
  expect(children).toHaveLength(1);
  App.tips.netClose();
  expect(children).toHaveLength(0);
  App.tips.resOpen();
  expect(children[0]?.visible).toBe(true);
});

test('a cover is not shown if its scene is ready first, and one that failed to load is loaded again', async () => {
  const load = vi.spyOn(SpineAnimation.prototype, 'initByUrl').mockResolvedValueOnce(undefined);
  App.tips.cut();
  await settle();
  App.tips.cutOver();
  load.mockImplementation(async function (this: SpineAnimation) {
    return this.spine;
  });
  App.tips.cut();
  App.tips.cutOver();
  await settle();
  expect([load.mock.calls.length, layer(LayerType.MSG).children.length]).toEqual([2, 0]);
  App.tips.cut();
  await settle();
  expect(layer(LayerType.MSG).children).toHaveLength(1);
  const resume = vi.spyOn(SpineAnimation.prototype, 'resumeAni');
  App.tips.cutOver();
  App.tips.cut();
  await settle();
  resume.mockClear();
  ms(3100);
  expect(resume).not.toHaveBeenCalled();
});

test('a cover that is requested again while it loads is on the screen only once', async () => {
  vi.spyOn(SpineAnimation.prototype, 'initByUrl').mockImplementation(async function (this: SpineAnimation) {
    await settle();
    return this.spine;
  });
  App.tips.cut();
  App.tips.cutOver();
  App.tips.cut();
  await settle();
  await settle();
  expect(layer(LayerType.MSG).children).toHaveLength(1);
});

test('the clouds disappear by themselves if nothing removes them', async () => {
  vi.spyOn(SpineAnimation.prototype, 'initByUrl').mockImplementation(async function (this: SpineAnimation) {
    return this.spine;
  });
  App.tips.mapOpen();
  await settle();
  expect(layer(LayerType.MSG).children).toHaveLength(1);
  ms(4000);
  expect(layer(LayerType.MSG).children).toHaveLength(0);
  vi.restoreAllMocks();
});
