import { expect, test } from 'vitest';
import { truncateWithTags } from './truncateWithTags';

test.each([
  ['一<b>二三</b>', '一<b>二三</b>'],
  ['<b>一二三</b>四', '<b>一二三</b>...'],
  ['一<br/><color=#fff><b>二三四</b></color>', '一<br/><color=#fff><b>二三...</b></color>'],
])('%s cut after three signs is %s', (text, shortened) => {
  expect(truncateWithTags(text, 3)).toBe(shortened);
});
