import { expect, test } from 'vitest';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { tableSamples } from '../../tableArchive';
import { IMMORTALS } from '../../tables/immortal/immortals';
import { COMPANIONS, SOUL_QUALITY } from '../../tables/pet/companions';
import { fighterLookOf } from '../createSkeleton';
import { PEOPLE } from './people';

const skins = (await tableSamples()).find(({ table }) => table === RoleSkinLO)?.records ?? [];
const lookOf = (id: number) => fighterLookOf(`${skins.find((skin) => skin.id === id)?.model}`);

test('every companion and immortal has a look of their own, with a head like no other', () => {
  const ids = [...COMPANIONS.map(({ model }) => model), ...IMMORTALS.map(({ id }) => id)];
  const people = Object.values(PEOPLE);
  for (const id of ids) expect(people, `${id}`).toContain(lookOf(id));
  const heads = people.map(({ hairdo, hair, disguise }) => `${hairdo} ${hair} ${disguise}`);
  expect(heads.filter((head, i) => heads.indexOf(head) !== i)).toEqual([]);
});

test('a companion whose soul has awakened is known by the face', () => {
  for (const { model, quality } of COMPANIONS) {
    if (quality < SOUL_QUALITY) continue;
    const { hairdo, hair, disguise } = lookOf(model);
    expect(lookOf(model + 50)).toMatchObject({ hairdo, hair, disguise });
    expect(lookOf(model + 50).robe).not.toBe(lookOf(model).robe);
  }
});
