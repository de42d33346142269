import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { hostConsole } from '#framework/core/hostConsole';
import { BaseLO } from '#tables/core/BaseLO';
import { LOMgr } from '#tables/core/LOMgr';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { useSampleTables } from '#test/useTables';
import { tableSamples } from '../tableArchive';

beforeEach(() => useSampleTables());

afterEach(() => vi.restoreAllMocks());

test('every sample table is read back without a complaint', () => {
  const complaints = [
    vi.spyOn(hostConsole, 'error').mockReturnValue(),
    vi.spyOn(hostConsole, 'warn').mockReturnValue(),
  ];
  for (const name of LOMgr.ins.sheetBodys.keys()) LOMgr.ins.parser(BaseLO.handles.get(name) as BaseLO);
  expect(complaints.flatMap((complaint) => complaint.mock.calls)).toEqual([]);
});

test('no text is made of something that is missing', async () => {
  const samples = await tableSamples();
  const torn = samples.filter(({ records }) => /undefined|NaN/.test(JSON.stringify(records)));
  expect(torn.map(({ table }) => table.sheetName)).toEqual([]);
});

test('no two items share a name: a player could not tell them apart', () => {
  const names = ItemConfigLO.getAll().map(({ name }) => name);
  expect(names.filter((name, index) => names.indexOf(name) < index)).toEqual([]);
});
