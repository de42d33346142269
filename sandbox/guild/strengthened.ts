import type { FortressRecord } from '#features/guild/war/records';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CorpsMatchBuffConfigLO } from '#tables/guildWar/CorpsMatchBuffConfigLO';
import { CorpsMathJoinBuffConfigLO } from '#tables/guildWar/CorpsMathJoinBuffConfigLO';
import { addAttrs } from '../battles/addAttrs';
import type { Fighter } from '../battles/heroFighter';

/** The fighter with what the fortresses give, and what the guild gets for its fighters of the last round. */
export function strengthened(fighter: Fighter, fortresses: readonly FortressRecord[], lastFighters: number): Fighter {
  const values = fighter.units[0].values ?? {};
  const gains: AttrValue[] = [];
  const joined = CorpsMathJoinBuffConfigLO.getAll().filter(({ id }) => id <= lastFighters);
  for (const row of [joined.at(-1), ...fortresses.map(({ buffId }) => CorpsMatchBuffConfigLO.get(buffId ?? 0))]) {
    row?.unitValueMap?.forEach((type, share) => {
      gains.push({ type, value: share * (values[type] ?? 0) });
    });
    row?.unitRateMap?.forEach((type, value) => {
      gains.push({ type, value });
    });
  }
  addAttrs(fighter, gains);
  return fighter;
}
