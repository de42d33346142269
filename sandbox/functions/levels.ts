/**
 * What each level opens. A new player meets one thing at a time, and finds something new on each of the first five days
 * when playing an hour a day. Nothing opens above 120. The row of a listed function takes its
 * level from here; one that has no row yet keeps its place.
 */
export const OPENINGS = {
  // The first hour
  2: 'LOTTERY',
  3: 'FISSION_INVITE',
  5: 'CHARGE_DAY_GIFT',
  6: 'SOCIALITY',
  7: 'SIGN',
  8: 'SEVEN_DAY',
  9: 'DAILY_TASK_ENTER',
  10: 'PET',
  11: 'THOUSAND_LOTTERY',
  12: 'BOUNDARY',
  13: 'FUND',
  14: 'MALL_ENTER',
  15: 'DAY_SIGN_2',
  16: 'WELFARE',
  17: 'PERIOD_GIFT',
  18: 'WING',
  19: 'CHARGE_CARD',
  20: 'FIRST_RANK',
  21: 'LIMIT_GIFT',
  22: 'VEIN',
  23: 'ACTIVITY_STAR',
  24: 'SUPER_VALUE',
  25: 'THEME_BOX',
  26: 'FUND_CLIMB',
  27: 'ANSWERING',
  28: 'LIMITTIME_GIFT',
  29: 'GROWTH_GIFT',
  30: 'FAMOUS_BOSS_AUCTION',
  31: 'LOOP_SIGN',
  32: 'EQUIPMENT',
  33: 'MONTH_ACITIVITYS',
  34: 'SUPER_WHEEL',
  35: 'RISE_STEADILY',
  36: 'SUMMER',
  37: 'WEAPON',
  38: 'LOTTERY_SELECT_BOX',
  39: 'SELECT_SIGN',
  40: 'GAMEPLAY_LIST',
  42: 'LUCKY_WHEEL',
  43: 'REBORN_PALACE',
  44: 'ONE_TIME_ONLY_MALL',
  45: 'SUPER_PET',
  46: 'CUT_AKNIFE',
  47: 'TIGER_MACHINE',
  48: 'CUSTOM_GIFT',
  49: 'IMMORTAL_PREDESTINATION',
  50: 'IMMORTAL',
  // The first day, after its hour
  52: 'CORPS',
  54: 'COPIES_BREAK',
  57: 'TOWER',
  60: 'ARENA_ENTER',
  // The second day
  64: 'TEAM_DUNGEON',
  66: 'TREASURE_BOX',
  68: 'ESCORT',
  70: 'FAMOUS_BOSS',
  72: 'INSTALLATION',
  76: 'ENDLESS',
  78: 'GROUP_FIGHTING',
  80: 'CAVERN',
  82: 'PET_DUNGEON',
  // The third
  85: 'RICH_MAN_BOX',
  86: 'LOULAN_BOX',
  88: 'JIANGHU_ORDER',
  90: 'RUNE_BOSS',
  92: 'EVILVALLEY',
  94: 'SEEK_WAY',
  96: 'GROUP_ARENA',
  // The fourth
  98: 'GUARD',
  99: 'CORPS_MATCH',
  102: 'BODBIDHARMA_TRAIL',
  105: 'UNIVERSE_PLATE',
  109: 'ABATTOIR',
  // The fifth
  116: 'FIGHTING_PLATFORM',
} as const;

/** On the sixth and the seventh day a new realm opens something, by the realm's number. The veteran has both. */
export const REALM_OPENINGS = { 8: 'GALA', 9: 'MID_AUTUMN_BOX' } as const;

type Opened = (typeof OPENINGS)[keyof typeof OPENINGS];

const levels = new Map<string, number>(Object.entries(OPENINGS).map(([level, id]) => [id, Number(level)]));

/** The level of what opens together with a listed function: its tabs, its task of the main line, its shop. */
export function levelOf(id: Opened): number {
  return levels.get(id) as number;
}

/** The row of `ConditionSettingLO` for what opens with a realm. */
export function realmConditionOf(id: (typeof REALM_OPENINGS)[keyof typeof REALM_OPENINGS]): string {
  return `REALM_${Object.entries(REALM_OPENINGS).find(([, opened]) => opened === id)?.[0]}`;
}

export function listedLevel(id: string): number | undefined {
  return levels.get(id);
}
