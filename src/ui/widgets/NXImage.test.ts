import { expect, test, vi } from 'vitest';
import { AssetManager } from '#engine/assets/AssetManager';
import { HttpRequest } from '#engine/host/HttpRequest';
import { Node } from '#engine/scene/Node';
import { RichText } from '#engine/text/RichText';
import { App } from '#framework/App';
import { GameConfig } from '#framework/launch/GameConfig';
import { Loader } from '#framework/loader/Loader';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { register } from '../ui.contribution';
import { NXImage } from './NXImage';

const CONFIG = JSON.stringify({ name: 'ui', assets: { '*/spriteFrame': { type: 'spriteFrame', files: ['*.svg'] } } });
const SVG = new Blob(['<svg width="30" height="20" />'], { type: 'image/svg+xml' });

test('a bad line only delays a picture, also in a text; a missing one is not requested again', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  App.loader = new Loader();
  LoaderConfig.Init([{ bundleName: 'ui', assets: ['@coin', '@cloud', '@nowhere'] }], new GameConfig({}));
  AssetManager.downloader.maxRetryCount = 0;
  const asked: string[] = [];
  let status = 200;
  HttpRequest.fetch = async (address) => {
    if (address.endsWith('.json')) return new Response(CONFIG);
    asked.push(address.slice('assets/ui/'.length, -'.svg'.length));
    if (status === 0) throw new TypeError('Failed to fetch');
    return address.includes('nowhere') ? new Response(null, { status: 404 }) : new Response(SVG, { status });
  };
  const images = [1, 2, 3].map(() => new Node().addComponent(NXImage));
  register();
  const text = new Node().addComponent(RichText);
  const shown = () => [...images.map(({ skin }) => skin), text.node.w];
  const pass = async (ms: number) => {
    App.timer.step(ms);
    await vi.advanceTimersByTimeAsync(ms);
    await vi.waitUntil(() => !AssetManager.downloader.isBusy);
    await new Promise((resolve) => setImmediate(resolve));
  };

  await images[2].setSprite('nowhere');
  status = 0;
  const failed = Promise.all([images[0].setSprite('coin'), images[1].setSprite('cloud')]);
  text.text = "<img src='cloud'/>";
  await failed;
  status = 502;
  await pass(1000);
  await pass(1900);
  expect(asked.splice(0)).toEqual(['nowhere', 'coin', 'cloud', 'coin']);
  status = 200;
  await pass(100);
  expect([asked.splice(0), shown()]).toEqual([
    ['cloud', 'coin'],
    ['coin', 'cloud', '', 30],
  ]);
  for (let i = 0; i < 10; i++) await pass(20000);
  expect(asked).toEqual([]);
});
