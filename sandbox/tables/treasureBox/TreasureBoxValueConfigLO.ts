import { values } from '#tables/core/TableWriter';
import { TreasureBoxValueConfigLO } from '#tables/treasureBox/TreasureBoxValueConfigLO';

export default values(TreasureBoxValueConfigLO, { ONE_KEY_SCORE: 1000 });
