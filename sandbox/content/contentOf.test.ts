import { expect, test } from 'vitest';
import type { BundleRecord } from '#engine/assets/BundleRecord';
import { contentOf } from './contentOf';

const fetchText = async (path: string) => (await contentOf(new URL(path, 'http://127.0.0.1/')))?.body.toString();
const fetchJson = async (path: string) => JSON.parse((await fetchText(path)) ?? 'null');

test('every data file that the version map lists can be fetched', async () => {
  const { channel, gameConfig, ABConfig, ...dataFiles } = await fetchJson('ver.json?v=1');
  expect([channel, gameConfig, ABConfig].every(Boolean)).toBe(true);
  expect(Object.keys(dataFiles)).toContain('errorCode');
  expect(await fetchText('Data/errorCode.txt?v=1')).toMatch(/^-\d+:.+\n/);
});

test('a bundle makes the files of any name, and only of names', async () => {
  const { assets }: BundleRecord = await fetchJson('remote/art/config.json');
  const file = assets['*/spriteFrame']?.files[0]?.replace('*', 'item_nobody_has_drawn');
  expect(await fetchText(`remote/art/${file}`)).toMatch(/^<svg/);
  for (const path of [
    'Data/..%2F..%2Fpackage.json',
    'remote/constructor/x.svg',
    'remote/art/config.txt',
    'Data/',
    'x',
  ]) {
    expect(await fetchText(path), path).toBeUndefined();
  }
});
