import { windingLand } from '#features/escort/map/windingLand';

/** The road to the west, on which the guilds' goods travel from the sea to the desert. */
export const CONVOY_LAND = windingLand(
  'convoy_land',
  ['inn_2', 'hall_2', 'shrine_2', 'farm_2', 'drill_2', 'tower_2', 'treasury_2', 'mine_1', 'tea_2', 'hall_1'],
  1,
);
