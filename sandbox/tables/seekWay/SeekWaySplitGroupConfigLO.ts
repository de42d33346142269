import { rows } from '#tables/core/TableWriter';
import { SeekWaySplitGroupConfigLO } from '#tables/seekWay/SeekWaySplitGroupConfigLO';
import { GROUPS } from './season';

export default rows(
  SeekWaySplitGroupConfigLO,
  GROUPS.map((name, index) => ({ id: index + 1, name })),
);
