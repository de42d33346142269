import { rows } from '#tables/core/TableWriter';
import { DarkSingleMonsterLevelConfigLO } from '#tables/darkSingle/DarkSingleMonsterLevelConfigLO';
import { bareValue } from '../hang/mainLine';
import { STAGES } from './dreams';

export default rows(
  DarkSingleMonsterLevelConfigLO,
  STAGES.map(({ level }) => ({ id: level, fixed: { SPEED: 80 }, raido: bareValue(level, 'ATTACK') })),
);
