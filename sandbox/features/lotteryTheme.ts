import type { ThemeContent } from '#features/lottery/recruit/records';
import { activityType } from '../game/activityType';

/** The themes that open a pool. Their draws are answered in `lottery.ts`. */
export default activityType<ThemeContent>({
  type: 'LOTTERY',
  runs: () => ({ days: 14, repeats: true }),
  content: () => ({ score: 0 }),
});
