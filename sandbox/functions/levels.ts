/**
 * What each level opens. A new player meets one thing at a time, and something new on every day of the first week.
 * The row of a listed function takes its level from here; one that has no row yet keeps its place.
 */
export const OPENINGS = {
  // The first day, after its hour
  52: 'CORPS',
  54: 'COPIES_BREAK',
  57: 'TOWER',
  60: 'ARENA_ENTER',
  // The second day
  64: 'TEAM_DUNGEON',
  66: 'TREASURE_BOX',
  68: 'ESCORT',
  // The third
  70: 'FAMOUS_BOSS',
  72: 'INSTALLATION',
  // The fourth
  76: 'ENDLESS',
  78: 'GROUP_FIGHTING',
  80: 'CAVERN',
  82: 'PET_DUNGEON',
  // The fifth
  85: 'RICH_MAN_BOX',
  86: 'LOULAN_BOX',
  88: 'JIANGHU_ORDER',
  90: 'RUNE_BOSS',
  // The sixth
  92: 'EVILVALLEY',
  94: 'SEEK_WAY',
  96: 'GROUP_ARENA',
  98: 'GUARD',
  99: 'CORPS_MATCH',
  // The seventh
  102: 'BODBIDHARMA_TRAIL',
  103: 'UNIVERSE_PLATE',
  104: 'ABATTOIR',
  105: 'GALA',
  106: 'FIGHTING_PLATFORM',
  107: 'MID_AUTUMN_BOX',
} as const;

type Opened = (typeof OPENINGS)[keyof typeof OPENINGS];

const levels = new Map<string, number>(Object.entries(OPENINGS).map(([level, id]) => [id, Number(level)]));

/** For what opens together with a listed function: its tabs, its task of the main line, its shop. */
export function levelOf(id: Opened): number {
  return levels.get(id) as number;
}

export function listedLevel(id: string): number | undefined {
  return levels.get(id);
}
