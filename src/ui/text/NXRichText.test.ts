import { expect, test, vi } from 'vitest';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture2D } from '#engine/assets/Texture2D';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { FontMgr } from './FontMgr';
import { NXRichText } from './NXRichText';

test('a text whose pictures load late does not replace a newer one', async () => {
  const waiting: ((frame: SpriteFrame) => void)[] = [];
  const load = vi
    .spyOn(FontMgr, 'getSpriteFrameName')
    .mockImplementation(() => new Promise((done) => waiting.push(done)));
  const node = new Node();
  Director.ins.root.addChildLast(node);
  const html = node.addComponent(NXRichText);
  const settle = () => new Promise((resolve) => setImmediate(resolve));
  html.text = "<img src='slow'/>很长的旧文字";
  App.timer.step(16);
  html.text = '新';
  App.timer.step(16);
  await settle();
  const width = html.w;
  waiting[0]?.(new SpriteFrame(new Texture2D(30, 30)));
  await settle();
  expect([html.w, width]).toEqual([24, 24]);
  expect(NXRichText.getImage('slow')?.width).toBe(30);
  load.mockRestore();
});
