import { XMLValidator } from 'fast-xml-parser';
import { expect, test } from 'vitest';
import { imageHead } from '#engine/host/imageHead';
import { pictureOf } from './pictureOf';

const headOf = (name: string) => imageHead(new TextEncoder().encode(pictureOf(name)));

test.each([
  ['ui_window', 320, 360, true],
  ['img_btn_blue01', 208, 80, true],
  ['img_common_pzk03', 128, 128, true],
  ['tiny_gold', 48, 48, false],
  ['big_item_sword', 256, 256, false],
  ['tiny_ware_card_red_沈', 48, 48, false],
  // An emblem, though "head" is a portrait elsewhere.
  ['tiny_tiger-head', 48, 48, false],
  ['banner_spring', 640, 240, false],
  ['img_login_bg', 720, 1640, false],
  ['constructor', 128, 128, false],
])('%s is a picture of its family, with insets when it stretches', (name, width, height, isStretching) => {
  const picture = pictureOf(name);
  expect(XMLValidator.validate(picture)).toBe(true);
  expect(headOf(name)).toMatchObject({ width, height });
  expect(headOf(name).insets !== undefined).toBe(isStretching);
});

test('a name always gives the same picture, other names give others', () => {
  expect(pictureOf('hero_1')).toBe(pictureOf('hero_1'));
  expect(pictureOf('hero_1')).not.toBe(pictureOf('hero_2'));
});
