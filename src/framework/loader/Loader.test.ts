import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Asset } from '#engine/assets/Asset';
import type { AssetBundle } from '#engine/assets/AssetBundle';
import { AssetManager } from '#engine/assets/AssetManager';
import type { Done } from '#engine/assets/Downloader';
import { JsonAsset } from '#engine/assets/JsonAsset';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { TextAsset } from '#engine/assets/TextAsset';
import { App } from '../App';
import { ConfigMgr } from '../launch/ConfigMgr';
import { GameConfig } from '../launch/GameConfig';
import { Loader } from './Loader';
import { LoaderConfig } from './LoaderConfig';

/** A bundle whose loads end when the test says so. */
class SlowBundle implements AssetBundle {
  readonly deps = [];
  readonly paths = [];
  readonly pending: [string, Done<Asset>][] = [];
  releaseAll = vi.fn();

  constructor(readonly name = 'ui') {}

  load(path: string, _type: unknown, done: Done<Asset>): void {
    this.pending.push([path, done]);
  }

  answer(asset: Asset | null): void {
    const [path, done] = this.pending.shift() as [string, Done<Asset>];
    done(asset ? null : new Error(`no ${path}`), asset ?? undefined);
  }
}

const passTime = (ms: number) => App.timer.step(ms);
let bundle: SlowBundle;

beforeEach(() => {
  bundle = new SlowBundle();
  AssetManager.addBundle(bundle);
  App.loader = new Loader();
  App.config = new ConfigMgr();
  App.config.setChanelConfig({ default: { flags: ['UI_CLEAR_ON'] } });
  LoaderConfig.Init([{ bundleName: 'ui', assets: ['@coin', 'readme', 'rules'] }], new GameConfig({}));
});

afterEach(() => vi.useRealTimers());

test('two requests at once share one load; a failed one is tried again', async () => {
  const [first, second] = [App.loader.load('coin'), App.loader.load('coin/spriteFrame')];
  expect(bundle.pending.map(([path]) => path)).toEqual(['coin/spriteFrame']);
  bundle.answer(null);
  expect([await first, await second]).toEqual([null, null]);

  const again = App.loader.load('coin');
  bundle.answer(new SpriteFrame());
  expect((await again)?.name).toBe('coin');
  expect(App.loader.get('coin')).toBe(await again);
  expect(await App.loader.load('nobody')).toBeNull();
});

test('an asset is destroyed a set time after its last use, and not while it is used', async () => {
  const loading = App.loader.loadOne('coin', SpriteFrame);
  const frame = new SpriteFrame();
  bundle.answer(frame);
  const res = (await loading)!;
  expect([res.imlp(), res.imlp(), res.refCount, frame.refCount]).toEqual([frame, frame, 3, 3]);
  frame.release();
  frame.release();
  frame.release();
  expect(res.refCount).toBe(1);
  passTime(59999);
  res.imlp();
  passTime(2);
  expect(frame.isValid).toBe(true);
  frame.release();
  passTime(60000);
  expect([frame.isValid, App.loader.get('coin')]).toEqual([false, null]);
});

test('an asset that is asked for in the frame in which its time ends is still there for the answer', async () => {
  const loading = App.loader.loadOne('coin', SpriteFrame);
  const frame = new SpriteFrame();
  bundle.answer(frame);
  (await loading)?.imlp();
  let again = loading;
  // Due before the end, in the same frame.
  App.timer.once(59999, null, () => {
    again = App.loader.loadOne('coin', SpriteFrame);
  });
  frame.release();
  passTime(60000);
  expect((await again)?.imlp()).toBe(frame);
  frame.release();
  passTime(60000);
  expect(frame.isValid).toBe(false);
});

test('assets that a bundle makes for any name can be loaded ahead', () => {
  const art = new SlowBundle('art');
  AssetManager.addBundle(art);
  LoaderConfig.Init([{ bundleName: 'art', assets: ['*'] }], new GameConfig({}));
  void App.loader.preload(['cloud', 'moon'], SpriteFrame);
  expect(art.pending.map(([path]) => path)).toEqual(['cloud/spriteFrame', 'moon/spriteFrame']);
});

test('texts are handed out without being counted', async () => {
  const loading = App.loader.loadOne('readme', TextAsset);
  bundle.answer(new TextAsset('hello'));
  const res = (await loading)!;
  expect([res.imlp(), res.refCount]).toEqual(['hello', 1]);
});

test('a bundle is removed only when none of its assets is needed, and can be loaded again', async () => {
  vi.useFakeTimers();
  const loading = App.loader.loadOne('rules', JsonAsset);
  const rules = new JsonAsset({});
  bundle.answer(rules);
  (await loading)?.imlp();
  App.loader.destroyUnusedResources();
  vi.advanceTimersByTime(100);
  expect(AssetManager.getBundle('ui')).toBe(bundle);

  rules.release();
  App.loader.destroyUnusedResources();
  vi.advanceTimersByTime(100);
  expect([AssetManager.getBundle('ui'), rules.isValid]).toEqual([undefined, false]);
  expect(bundle.releaseAll).toHaveBeenCalledOnce();

  AssetManager.addBundle(bundle);
  const back = App.loader.loadOne('rules');
  bundle.answer(new JsonAsset({}));
  expect(await back).not.toBeNull();
});
