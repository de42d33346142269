import { windingLand } from './windingLand';

/** From the capital in the south to the passes of the north. */
export const ESCORT_LAND = windingLand(
  'escort_land',
  ['hall_3', 'farm_3', 'inn_3', 'forge_3', 'tower_2', 'shrine_3', 'drill_2', 'mine_2', 'tea_3', 'treasury_2'],
  -1,
);
