import { beforeEach, expect, test } from 'vitest';
import { parseMarkup } from '#engine/text/parseMarkup';
import { StringUtil } from '#framework/StringUtil';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { useSampleTables } from '#test/useTables';
import { PostMgr } from './PostMgr';
import type { PostValues } from './records';
import '#model/reward/parsers/index';

const PLAYERS = { player: [{ name: '甲' }, { name: '乙' }] };
const item = (code: number, amount: number) => ({ type: 'ITEM', code, amount });

beforeEach(useSampleTables);

test.each<[string, PostValues, string]>([
  ['$player$胜，%player[1]%负', PLAYERS, '甲、乙胜，乙负'],
  ['$player[0].level$级的$player[0]$', { player: [{ name: '甲', level: 30 }] }, '30级的甲'],
  ['#$player[0]$', PLAYERS, '{"player":{"name":"甲"}}'],
  ['[$player[5]$$player[0$$nobody$$job$$corp$]', PLAYERS, '[]'],
  ['$reward$', { reward: { quantity: 30 } }, '30经验'],
  ['<b>$corp$</b>$number$', { corp: '<u>%number%#data', number: 7 }, '<u>%number%#data7'],
  ["<on param='#$name$'>看</on>", { name: "'><img src='x'/>" }, '看'],
])('%s is filled in, and no value becomes markup or a marker', (template, data, words) => {
  const elements = parseMarkup(PostMgr.ins.translatePost(undefined, template, data));
  expect(elements.map(({ text }) => text).join('')).toBe(words);
  expect(elements.some(({ style }) => style.isImage || style.isUnderlined)).toBe(false);
});

test('rewards are summed by type and code, the same at every translation', () => {
  const data = { rewards: [item(1001, 5), { type: 'CURRENCY', code: 1, amount: 2 }, item(1001, 3)] };
  const words = () => StringUtil.removeHTML(PostMgr.ins.translatePost(undefined, '$rewards$', data));
  expect(words()).toContain(`${ItemConfigLO.get(1001)?.name}+8`);
  expect(words()).toBe(words());
});
