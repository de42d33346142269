import { afterEach, expect, test, vi } from 'vitest';
import { App } from '../App';
import { ChannelFlag } from '../device/ChannelFlag';
import { HttpHelper } from '../loader/HttpHelper';
import { WordFilter } from './WordFilter';

afterEach(() => vi.restoreAllMocks());

test.each([
  [['ab', 'abc'], 'abcd', '**cd'],
  [['Ab'], 'ab AB', '** **'],
  [['a*b'], 'xaQQbx', 'x****x'],
  [['a*b'], 'xaQQx', 'xaQQx'],
  [['a*'], 'xaQQ', 'x***'],
  [['坏词'], '坏 x 词!', '**'],
  [['坏词'], '好词 x', '好词 x'],
  [['é'], 'İÉ', 'İ*'],
])('%j masks "%s" as "%s"', (words, text, masked) => {
  WordFilter.useWords(words);
  expect(WordFilter.replace(text)).toBe(masked);
});

test('chat lines hide numbers and names of other messengers if the channel wants it', () => {
  WordFilter.useWords([]);
  const line = '加微 信 12 3４ 见 abc 威新薇';
  expect(WordFilter.replace(line)).toBe(line);
  vi.spyOn(App.config, 'checkFlag').mockImplementation((flag) => flag === ChannelFlag.CHAT_MESSAGE_FORBIDDEN_ON);
  expect(WordFilter.replace(line)).toBe('加** ** 见 abc **');
});

test('a word list that failed to load is loaded again, and the host’s text check counts, too', async () => {
  const fetch = vi.spyOn(HttpHelper, 'http').mockResolvedValueOnce(null).mockResolvedValue('坏词\r\n\r\n');
  vi.spyOn(App.config, 'getDataFilePath').mockReturnValue('words.txt');
  vi.spyOn(App.log, 'error').mockReturnValue();
  const asked = vi.fn(async (text: string) => (text === '静' ? null : { result: text !== '拒' }));
  WordFilter.platformCheck = asked;
  expect(await WordFilter.isForbidden('')).toBe(false);
  expect(asked).not.toHaveBeenCalled();
  expect(await WordFilter.isForbidden('坏词')).toBe(false);
  expect(await WordFilter.isForbidden('坏词')).toBe(true);
  expect([await WordFilter.isForbidden('拒'), await WordFilter.isForbidden('静')]).toEqual([true, false]);
  expect(fetch).toHaveBeenCalledTimes(2);
});
