import { expect, test } from 'vitest';
import { rows, values } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { PlayerConfigValueLO } from '#tables/player/PlayerConfigValueLO';
import { joinSamples } from './tableArchive';

const items = (file: string, id: number) => [file, rows(ItemConfigLO, [{ id }])] as const;
const limit = (file: string) => [file, values(PlayerConfigValueLO, { PLAYER_NAME_LIMIT: [2, 7] })] as const;

test('owners add rows to one table, and what is given twice names both files', () => {
  expect(joinSamples([items('a', 1), items('b', 2)])[0]?.records).toEqual([{ id: 1 }, { id: 2 }]);
  expect(() => joinSamples([items('a', 1), items('b', 1)])).toThrow('ItemConfigLO 1 is given by a and by b');
  expect(() => joinSamples([limit('a'), limit('b')])).toThrow('PLAYER_NAME_LIMIT');
});
