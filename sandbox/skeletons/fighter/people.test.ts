import { expect, test } from 'vitest';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { tableSamples } from '../../tableArchive';
import { IMMORTALS } from '../../tables/immortal/immortals';
import { COMPANIONS } from '../../tables/pet/companions';
import { fighterLookOf } from '../createSkeleton';
import { PEOPLE } from './people';

test('every companion and immortal has a look of their own, with a head like no other', async () => {
  const ids = [...COMPANIONS.map(({ model }) => model), ...IMMORTALS.map(({ id }) => id)];
  const skins = (await tableSamples()).find(({ table }) => table === RoleSkinLO)?.records ?? [];
  const people = Object.values(PEOPLE);
  for (const id of ids) {
    const model = `${skins.find((skin) => skin.id === id)?.model}`;
    expect(people, model).toContain(fighterLookOf(model));
  }
  const heads = people.map(({ hairdo, hair, disguise }) => `${hairdo} ${hair} ${disguise}`);
  expect(heads.filter((head, i) => heads.indexOf(head) !== i)).toEqual([]);
});
