import { compress } from 'snappyjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AssetManager } from '#engine/assets/AssetManager';
import type { BufferAsset } from '#engine/assets/BufferAsset';
import type { JsonAsset } from '#engine/assets/JsonAsset';
import { Host } from '#engine/host/Host';
import { HttpRequest } from '#engine/host/HttpRequest';
import { App } from '../App';
import { Byte } from '../core/Byte';
import { AppInfo } from '../device/AppInfo';
import { ChannelFlag } from '../device/ChannelFlag';
import { AllABTable } from './AllABTable';
import { DownloaderPatch } from './DownloaderPatch';
import { HttpHelper } from './HttpHelper';
import { TinyFileMgr } from './TinyFileMgr';

const CDN = 'http://a/';
const packed = (value: unknown) => compress(new TextEncoder().encode(JSON.stringify(value)));
let files: Record<string, Uint8Array | string>;
let asked: string[];

beforeEach(() => {
  asked = [];
  AssetManager.downloader.maxRetryCount = 0;
  HttpRequest.fetch = async (address) => {
    const file = address.split('?')[0].replace(CDN, '');
    asked.push(file);
    return file in files ? new Response(files[file] as BodyInit) : new Response(null, { status: 404 });
  };
  App.config.cdn = CDN;
  App.config.setVerObj({ MergeJson: '1', MergeBin: '1', all_ab: '1' });
  const flags = [ChannelFlag.USE_MEB_ON, ChannelFlag.TEXTURE_ON, ChannelFlag.ALLAB_ON];
  App.config.setChanelConfig({ default: { flags } });
  App.appInfo = new AppInfo();
});

afterEach(() => vi.restoreAllMocks());

test('small files come from the merged ones, JSON as a copy of its own', async () => {
  const bytes = new Byte().writeUint32(1);
  bytes
    .writeVariable('a.bin')
    .writeUint32(2)
    .writeArrayBuffer(new Uint8Array([7, 8]));
  files = {
    'ProjectData/MergeJson.bin': packed([
      ['ui/a.json', { size: 1 }],
      ['ui/empty.json', 0],
    ]),
    'ProjectData/MergeBin.bin': compress(bytes.filled),
    'ui/empty.json': '5',
  };
  DownloaderPatch.init();
  await TinyFileMgr.ins.load();
  TinyFileMgr.ins.lastLoad();
  const load = async (path: string) => HttpHelper.loadRemote(CDN + path);
  const [first, second] = [(await load('ui/a.json')) as JsonAsset, (await load('ui/a.json')) as JsonAsset];
  expect(first.json).toEqual({ size: 1 });
  expect(first.json).not.toBe(second.json);
  expect(((await load('ui/empty.json')) as JsonAsset).json).toBe(5);
  await vi.waitFor(() => expect(TinyFileMgr.ins.getCache('BIN', 'a.bin')).toBeDefined());
  expect([...new Uint8Array(((await load('a.bin')) as BufferAsset).buffer)]).toEqual([7, 8]);
  expect(asked.filter((file) => file === 'ui/a.json' || file === 'a.bin')).toEqual([]);
});

test('after a damaged merged file, files are loaded as usual', async () => {
  const error = vi.spyOn(App.log, 'error').mockImplementation(() => {});
  files = { 'ProjectData/MergeJson.bin': 'damaged', 'ProjectData/all_ab.bin': packed('damaged') };
  await TinyFileMgr.ins.load();
  await AllABTable.init();
  expect(error).toHaveBeenCalledOnce();
  expect(AllABTable.remoteBundles.size).toBe(0);
});

test('a bundle in the table is opened without a request for its record', async () => {
  files = { 'ProjectData/all_ab.bin': packed([{ name: 'ui', assets: { a: { type: 'json', files: ['a.json'] } } }]) };
  AssetManager.downloader.remoteServerAddress = CDN;
  AssetManager.downloader.remoteBundles = ['ui'];
  await AllABTable.init();
  asked = [];
  await new Promise((resolve) => AssetManager.loadBundle('ui', (_error, bundle) => bundle?.load('a', null, resolve)));
  expect(asked).toEqual(['remote/ui/a.json']);
});

test('textures are loaded in the format that suits the device', async () => {
  files = {};
  Host.textureFormats = new Set(['astc10x10']);
  App.appInfo = Object.assign(new AppInfo(), { textureFormat: 'astc10x10' });
  DownloaderPatch.init();
  await HttpHelper.loadRemote(`${CDN}a/b.astc`);
  expect(asked).toEqual(['a/b.10x10.astc']);
});
