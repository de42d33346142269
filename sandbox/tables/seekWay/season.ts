/** The currency of the seek-way shop. */
export const SEEK_POINTS = 72;

/** The groups of a season, the strongest first; each takes two realms. */
export const GROUPS = ['天字组', '地字组', '玄字组', '黄字组'] as const;
const REALMS_OF_GROUP = 2;
const REALMS = GROUPS.length * REALMS_OF_GROUP;

/** The group of a realm, as the season's record maps them. */
export const GROUP_OF_REALM: Record<number, number> = Object.fromEntries(
  Array.from({ length: REALMS }, (_, index) => [index + 1, Math.ceil((REALMS - index) / REALMS_OF_GROUP)]),
);
