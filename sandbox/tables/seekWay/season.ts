import { REALMS } from '../tasks/realms';

/** The currency of the seek-way shop. */
export const SEEK_POINTS = 72;

/** The groups of a season, the strongest first; they share the realms evenly. */
export const GROUPS = ['天字组', '地字组', '玄字组', '黄字组'] as const;

/** The group of a realm, as the season's record maps them. */
export const GROUP_OF_REALM: Record<number, number> = Object.fromEntries(
  REALMS.map((_realm, index) => [index + 1, GROUPS.length - Math.floor((index * GROUPS.length) / REALMS.length)]),
);
