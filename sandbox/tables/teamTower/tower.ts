import { levelOf } from '../../functions/levels';

/** A fortress of docks in the lake. Each season all teams climb one of its waters. */
export const WATERS = [
  { id: 1, name: '浅滩', emblem: 'droplet-splash' },
  { id: 2, name: '深潮', emblem: 'waves' },
  { id: 3, name: '怒涛', emblem: 'big-wave' },
];

const DOCKS = ['芦花', '听潮', '落雁', '铁索', '白浪', '鬼愁', '沉沙', '龙骨', '断帆', '总舵'];
const CAMPS = ['前寨', '后寨'];
export const LEVELS_OF_WATER = DOCKS.length * CAMPS.length;
/** Pirates, assassins and raiders; the last of a dock is their chief. */
const GUARDS = [1201, 1202, 1301, 1303, 1402];
const CHIEFS = [1209, 1109, 1409, 1509];

/**
 * The first docks of every water fall to a player who has just found the tower, with two others. The last ones hold out
 * against whole teams: a lone player runs out of strength or time.
 */
function mightOf(water: number, place: number): number {
  // Each water's pirates are some levels above those of the one before.
  const againstTeams = 5.9 - 0.25 * water;
  return Math.max(Math.min(water, 1.5 + 0.25 * place), againstTeams * Math.min(1, 0.15 * (place - 8)));
}

export const LEVELS = WATERS.flatMap(({ id: water }) =>
  Array.from({ length: LEVELS_OF_WATER }, (_, place) => {
    const id = 100 * water + place + 1;
    const chief = CHIEFS[(water + place) % CHIEFS.length] ?? 0;
    const looks = [
      GUARDS[place % GUARDS.length] ?? 0,
      ...(place > 3 ? [GUARDS[(place + 2) % GUARDS.length] ?? 0] : []),
    ];
    return {
      id,
      water,
      level: place + 1,
      name: `${DOCKS[place >> 1]}${CAMPS[place % 2]}`,
      playerLevel: levelOf('TEAM_DUNGEON') + 4 * (water - 1) + 2 * place,
      // In every season the first dock is open to a player who has just found the tower.
      levelLimit: levelOf('TEAM_DUNGEON') + 2 * place,
      might: mightOf(water, place),
      defenders: [...looks, chief].map((look, index) => ({
        id: 10 * (9000 + id) + index,
        look,
        isChief: look === chief,
      })),
    };
  }),
);
