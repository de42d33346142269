import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import type { CastMember } from './CastMember';

type Kinds = { getAll(): readonly { id: number }[] };

/** The one of a table's rows that this member has. */
export function kindFor({ place }: Pick<CastMember, 'place'>, table: Kinds): number {
  const all = table.getAll();
  return all[place % all.length]?.id ?? 0;
}

/** Who and what fights for a member besides the martial arts: the more, the higher the level. */
export function kitOf(member: Pick<CastMember, 'place' | 'level'>) {
  const { level } = member;
  return {
    pet: level < 20 ? null : { baseId: kindFor(member, PetBaseConfigLO), level: Math.ceil(level / 2) },
    weapon: level < 60 ? null : { baseId: kindFor(member, DartsConfigLO), level: Math.ceil(level / 8) },
    immortal: level < 100 ? null : { configId: kindFor(member, ImmortalBaseConfigLO), level: Math.ceil(level / 5) },
  };
}
