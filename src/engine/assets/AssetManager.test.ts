import { beforeEach, expect, test, vi } from 'vitest';
import { takeReportedErrors } from '#test/setup';
import { HostPage } from '../host/HostPage';
import { HttpRequest } from '../host/HttpRequest';
import { Asset } from './Asset';
import type { AssetBundle } from './AssetBundle';
import { AssetManager } from './AssetManager';
import type { SpriteFrame } from './SpriteFrame';
import { TextAsset } from './TextAsset';

const CONFIG = {
  name: 'ui',
  assets: {
    rules: { type: 'text', files: ['rules.txt'] },
    odd: { type: 'nothing known', files: ['rules.txt'] },
    lost: { type: 'text', files: ['rules.txt', 'lost.txt'] },
    '*/spriteFrame': { type: 'spriteFrame', files: ['*.svg'] },
  },
};
const SVG = new Blob(['<svg width="30" height="20" />'], { type: 'image/svg+xml' });
const FILES: Record<string, BodyInit> = {
  'assets/ui/config.json': JSON.stringify(CONFIG),
  'assets/ui/rules.txt': '规则',
  'assets/ui/icons/coin.svg': SVG,
  'broken.json': '{',
};

beforeEach(() => {
  HttpRequest.fetch = async (address) => {
    const file = FILES[address];
    return new Response(file ?? null, { status: file ? 200 : 404 });
  };
  AssetManager.downloader.retryInterval = 0;
});

function loadBundle(): Promise<AssetBundle> {
  return new Promise((resolve, reject) => {
    AssetManager.loadBundle('ui', (error, bundle) => (bundle ? resolve(bundle) : reject(error)));
  });
}

const loadFrom = (bundle: AssetBundle, path: string) =>
  new Promise<Asset | string>((resolve) => {
    bundle.load(path, path === 'rules' ? TextAsset : null, (error, asset) => resolve(asset ?? String(error)));
  });

const loadRemote = (url: string) =>
  new Promise<Asset | string>((resolve) => {
    AssetManager.loadRemote(url, {}, (error, asset) => resolve(asset ?? String(error)));
  });

test('a bundle makes assets from their files, and destroys those that still exist at its end', async () => {
  const bundle = await loadBundle();
  const [rules, coin] = (await Promise.all([
    loadFrom(bundle, 'rules'),
    loadFrom(bundle, 'icons/coin/spriteFrame'),
  ])) as [TextAsset, SpriteFrame];
  expect([rules.text, coin.width, coin.nativeUrl]).toEqual(['规则', 30, 'assets/ui/icons/coin.svg']);
  const remote = (await loadRemote('assets/ui/rules.txt')) as Asset;
  coin.destroy();
  expect([...Asset.loaded]).toEqual([rules, remote]);
  bundle.releaseAll();
  expect([...Asset.loaded]).toEqual([remote]);
});

test('every load ends, whatever goes wrong', async () => {
  const bundle = await loadBundle();
  expect(await loadFrom(bundle, 'nowhere')).toMatch('has no asset "nowhere"');
  expect(await loadFrom(bundle, 'odd')).toMatch('no asset type "nothing known"');
  expect(await loadFrom(bundle, 'lost')).toMatch('404');
  expect(await loadRemote('broken.json')).toMatch('SyntaxError');
  const fail = () => {
    throw new Error('out of order');
  };
  AssetManager.parser.parsers['.txt'] = fail;
  expect(await loadFrom(bundle, 'rules')).toMatch('out of order');
  AssetManager.downloader.downloaders['.txt'] = fail;
  expect(await loadFrom(bundle, 'rules')).toMatch('out of order');
});

test('a file that fails without a network is requested again when there is one', async () => {
  let leaveTunnel = () => {};
  const online = vi.spyOn(HostPage, 'online').mockReturnValue(
    new Promise((resolve) => {
      leaveTunnel = resolve;
    }),
  );
  const { fetch } = HttpRequest;
  const inTunnel = vi.fn().mockRejectedValue(new Error('offline'));
  HttpRequest.fetch = inTunnel;
  const loading = loadRemote('assets/ui/rules.txt');
  await vi.waitUntil(() => online.mock.calls.length > 0);
  expect(inTunnel).toHaveBeenCalledOnce();
  HttpRequest.fetch = fetch;
  leaveTunnel();
  expect(await loading).toBeInstanceOf(TextAsset);
});

test('while a server is down, one lost file at a time is requested; when that comes, the others follow', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const bundle = await loadBundle();
  AssetManager.downloader.maxRetryCount = 0;
  const statuses: number[] = [];
  const ask = async (status: number) => {
    const { length } = statuses;
    HttpRequest.fetch = async () => {
      statuses.push(status);
      return new Response(SVG, { status });
    };
    const loads = ['coin', 'gem', 'seal'].map((name) => loadFrom(bundle, `icons/${name}/spriteFrame`));
    await vi.advanceTimersByTimeAsync(2000);
    const found = (await Promise.all(loads)).filter((asset) => asset instanceof Asset);
    return [statuses.length - length, found.length];
  };
  expect([await ask(503), await ask(503), await ask(503), await ask(200)]).toEqual([
    [3, 0],
    [1, 0],
    [1, 0],
    [3, 3],
  ]);
});

test('an error in the handler of one file does not stop the others', async () => {
  const { downloader } = AssetManager;
  downloader.maxConcurrency = 1;
  downloader.downloaders['.txt'] = (url, _options, done) => done(null, url);
  const arrived = vi.fn();
  downloader.download('a', 'a', '.txt', {}, () => {
    throw new Error('no place for it');
  });
  downloader.download('b', 'b', '.txt', {}, arrived);
  await vi.waitUntil(() => !downloader.isBusy);
  expect(arrived).toHaveBeenCalledExactlyOnceWith(null, 'b');
  expect([String(takeReportedErrors()[0]), downloader.isBusy]).toEqual(['Error: no place for it', false]);
});
