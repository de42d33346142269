import { expect, test, vi } from 'vitest';
import { TextAsset } from '#engine/assets/TextAsset';
import { App } from '#framework/App';
import { ErrorTexts } from './ErrorTexts';

test('a file of error texts that could not be fetched is asked for again with the next error', async () => {
  const file = new TextAsset('-5:铜钱不足\n-6:a:b');
  const loadRemote = vi.spyOn(App.loader, 'loadRemote').mockResolvedValueOnce(null).mockResolvedValue(file);
  vi.spyOn(App.config, 'getDataFilePath').mockReturnValue('errorCode.txt');
  const texts = new ErrorTexts();
  await texts.load();
  expect(texts.textOf(-5)).toBe('-5');
  await texts.load();
  expect([texts.textOf(-5), texts.textOf(-6), loadRemote.mock.calls.length]).toEqual(['铜钱不足', '-6', 2]);
  vi.restoreAllMocks();
});
