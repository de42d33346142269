import { beforeEach, expect, test, vi } from 'vitest';
import type { Asset } from '#engine/assets/Asset';
import type { AssetBundle } from '#engine/assets/AssetBundle';
import { AssetManager } from '#engine/assets/AssetManager';
import type { Done } from '#engine/assets/Downloader';
import { OutageError } from '#engine/host/OutageError';
import { Director } from '#engine/scene/Director';
import { readSkeleton } from '#engine/spine/readSkeleton';
import { SkeletonAtlas } from '#engine/spine/SkeletonAtlas';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { GameConfig } from '#framework/launch/GameConfig';
import { TimerComp } from '#framework/launch/TimerComp';
import { Loader } from '#framework/loader/Loader';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { frames, ms } from '#test/startGui';
import { SpineAnimation } from './SpineAnimation';
import { SpineEvent } from './SpineEvent';

const ATLAS = new SkeletonAtlas('p.png\nsize: 1,1\na\nbounds:0,0,1,1');
const turn = (seconds: number) => ({ bones: { root: { rotate: [{}, { time: seconds, value: 90 }] } } });
const animations = { wave: turn(0.4), idle: turn(1) };
const createData = () => new SkeletonData(readSkeleton({ bones: [{ name: 'root' }], animations }, ATLAS, []), []);

/** A bundle whose loads end when the test says so, in any order. */
class SlowBundle implements AssetBundle {
  readonly name = 'spines';
  readonly deps = [];
  readonly paths = [];
  readonly pending = new Map<string, Done<Asset>>();
  releaseAll(): void {}

  load(path: string, _type: unknown, done: Done<Asset>): void {
    this.pending.set(path, done);
  }

  answer(path: string, asset: Asset | null): void {
    this.pending.get(path)?.(asset ? null : new Error(`no ${path}`), asset ?? undefined);
  }
}

let bundle: SlowBundle;
let figure: SpineAnimation;

beforeEach(() => {
  bundle = new SlowBundle();
  AssetManager.addBundle(bundle);
  App.loader = new Loader();
  LoaderConfig.Init([{ bundleName: 'spines', assets: ['hero', 'ghost'] }], new GameConfig({}));
  figure = new SpineAnimation();
  Director.ins.root.addChildLast(figure);
  Director.ins.root.addComponent(TimerComp);
});

async function show(name: string): Promise<void> {
  const shown = figure.initByUrl(name);
  bundle.answer(name, createData());
  await shown;
}

test('of two skeletons requested in a row the last is shown, and only that is kept loaded', async () => {
  const [first, second] = [figure.initByUrl('hero'), figure.initByUrl('ghost')];
  const [hero, ghost] = [createData(), createData()];
  bundle.answer('hero', hero);
  expect([await first, figure.isReady]).toEqual([undefined, false]);
  bundle.answer('ghost', ghost);
  expect(await second).toBe(figure.spine);
  expect([figure.spine.skeletonData, hero.refCount, ghost.refCount]).toEqual([ghost, 1, 2]);

  await figure.initByUrl('hero');
  expect([figure.spine.skeletonData, hero.refCount, ghost.refCount]).toEqual([hero, 2, 1]);
  await figure.initByUrl('');
  expect([figure.isReady, hero.refCount]).toEqual([false, 1]);
});

test('an animation requested early starts with its skeleton, and its end is announced a frame later', async () => {
  const [complete, stop] = [vi.fn(), vi.fn()];
  figure.once(SpineEvent.COMPLETE, null, complete);
  figure.addListener(SpineEvent.STOP, null, stop);
  expect(figure.spine.on('NO_SUCH_EVENT', null, complete)).toBeNull();
  figure.playAni('wave');
  await show('hero');
  ms(390);
  expect(complete).not.toHaveBeenCalled();
  frames(3);
  expect(complete).toHaveBeenCalledTimes(1);

  figure.playAni('idle', true);
  figure.playAni('wave', true);
  frames(2);
  expect([stop.mock.calls.length, figure.action, figure.isLoop]).toEqual([1, 'wave', true]);
});

test('missing names, offsets beyond the end and failed loads do no harm', async () => {
  await show('hero');
  const { spine } = figure;
  spine.playAni('wave', false, 500);
  frames(2);
  expect(spine.animationTime).toBeLessThan(0.05);
  spine.playAni('wave', false, 300);
  frames(2);
  expect(spine.animationTime).toBeGreaterThan(0.29);
  expect([spine.getAnimTime('wave'), spine.getAnimTime('dance'), spine.getAniNames()]).toEqual([
    400,
    0,
    ['wave', 'idle'],
  ]);
  spine.playAni('dance');
  expect([spine.isPause, spine.action]).toEqual([true, '']);
  spine.playToFrame('idle', 15);
  expect(spine.animationTime).toBe(0.5);

  vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  const failed = figure.initByUrl('ghost');
  bundle.answer('ghost', null);
  await failed;
  expect([figure.spineUrl, figure.isReady]).toEqual(['hero', true]);
  vi.restoreAllMocks();
});

test('an animation that was running when its view was hidden goes on later; a paused one stays paused', async () => {
  await show('hero');
  figure.playAni('idle', true);
  figure.removeSelf();
  expect(figure.isPause).toBe(true);
  Director.ins.root.addChildLast(figure);
  expect(figure.isPause).toBe(false);

  figure.pauseAni();
  figure.removeSelf();
  Director.ins.root.addChildLast(figure);
  expect(figure.isPause).toBe(true);
});

test('a figure that a bad line kept away arrives later and plays the animation requested last', async () => {
  vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  const failed = figure.initByUrl('hero');
  bundle.pending.get('hero')?.(new OutageError('502'));
  expect([await failed, figure.spineUrl]).toEqual([undefined, '']);
  figure.playDefault(true);
  ms(1100);
  bundle.answer('hero', createData());
  await vi.waitUntil(() => figure.isReady);
  expect([figure.spine.currentName(), figure.isLoop, figure.isPause]).toEqual(['wave', true, false]);
});
