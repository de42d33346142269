import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsEquipRefineMasterConfigLO } from '#tables/martialArts/MartialArtsEquipRefineMasterConfigLO';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';

export type RefineMasterRow = TableRow<typeof MartialArtsEquipRefineMasterConfigLO>;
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

/** The first when none is reached; nothing after the last. */
export function nextRefineMaster(reached: RefineMasterRow | undefined): RefineMasterRow | undefined {
  const rows = MartialArtsEquipRefineMasterConfigLO.getAll();
  return reached ? rows.find(({ level }) => level === reached.level + 1) : rows[0];
}

/** A card without a master is shown one level below the first. */
export function refineMasterLevel(reached: RefineMasterRow | undefined): number {
  return reached?.level ?? (nextRefineMaster(undefined)?.level ?? 1) - 1;
}

/** How many pieces are refined enough for the next bonus; all when there is none. */
export function refineMasterCount(pieces: Pieces): number {
  const next = nextRefineMaster(refineMasterOf(pieces));
  return next ? pieces.filter(({ level }) => level >= next.id).length : fullSet();
}
