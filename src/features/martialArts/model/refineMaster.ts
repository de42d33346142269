import { MartialArtsEquipRefineMasterConfigLO } from '#tables/martialArts/MartialArtsEquipRefineMasterConfigLO';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';
import type { Row } from './rows/rowTypes';

export type RefineMasterRow = Row<typeof MartialArtsEquipRefineMasterConfigLO>;
type Pieces = readonly { readonly level: number }[];

const fullSet = (): number => MartialArtsEquipTypeConfigLO.getAll().length;

/** The bonus that a full set earns by its least refined piece. */
export function refineMasterOf(pieces: Pieces): RefineMasterRow | undefined {
  if (pieces.length === 0 || pieces.length < fullSet()) return undefined;
  const lowest = Math.min(...pieces.map(({ level }) => level));
  return MartialArtsEquipRefineMasterConfigLO.getAll()
    .filter(({ id }) => id <= lowest)
    .at(-1);
}

/** How many pieces are refined enough for the next bonus; all when there is none. */
export function refineMasterCount(pieces: Pieces): number {
  const rows = MartialArtsEquipRefineMasterConfigLO.getAll();
  const reached = refineMasterOf(pieces);
  const next = reached ? rows.find(({ level }) => level === reached.level + 1) : rows[0];
  return next ? pieces.filter(({ level }) => level >= next.id).length : fullSet();
}
