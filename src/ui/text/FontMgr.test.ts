import { expect, test, vi } from 'vitest';
import { AssetManager } from '#engine/assets/AssetManager';
import { TTFFont } from '#engine/assets/TTFFont';
import { OutageError } from '#engine/host/OutageError';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { Loader } from '#framework/loader/Loader';
import { FontMgr } from './FontMgr';
import { LabelFontType, LabelText } from './LabelText';

test('a title that was made before the fonts were loaded gets its font then', () => {
  const label = new Node().addComponent(LabelText);
  label.labelFont = LabelFontType.TITLE;
  label.text = '武林';
  expect(label.font).toBeNull();

  FontMgr.ins = new FontMgr();
  FontMgr.ins.titleAsset = new TTFFont('Brush');
  expect(label.font?.family).toBe('Brush');

  label.visible = false;
  expect([label.visible, label.node.visible]).toEqual([false, true]);
});

test('a font that a bad line keeps away is used when it arrives', async () => {
  const warn = vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  let isLineBroken = true;
  AssetManager.addBundle({
    name: FontMgr.Font_AB,
    deps: [],
    paths: [FontMgr.TITLE_NAME],
    load: (_path, _type, done) => done(isLineBroken ? new OutageError('502') : null, new TTFFont('Brush')),
    releaseAll: () => {},
  });
  App.loader = new Loader();
  const fonts = await FontMgr.init();
  expect(fonts.titleAsset).toBeNull();
  isLineBroken = false;
  App.timer.step(1100);
  await vi.waitUntil(() => fonts.titleAsset !== null);
  warn.mockRestore();
});
