import { expect, test } from 'vitest';
import { applySkin } from './applySkin';

test('what a skin row leaves empty has its default, whatever was there before', () => {
  const picture = { skin: 'of another event' };
  const text = { fontColor: '', strokeColor: '' };
  const dress = (row?: { bgImg: string; colors: string[] }) => {
    applySkin(row, { bgImg: [picture, 'desert'], colors: [text, '#FFFFFF', '704D1A'] });
    return [picture.skin, text.fontColor, text.strokeColor];
  };
  expect(dress({ bgImg: 'moon', colors: ['c9a2ff'] })).toEqual(['moon', '#c9a2ff', '#704D1A']);
  expect(dress({ bgImg: '', colors: [] })).toEqual(['desert', '#FFFFFF', '#704D1A']);
  expect(dress()).toEqual(['desert', '#FFFFFF', '#704D1A']);
});
