import { Int, Text, table } from '../core/table';

/** Looks of moves by quality. */
export const MartialArtsZhaoShiQualityConfigLO = table('MartialArtsZhaoShiQualityConfigLO', {
  id: Int,
  kIcon: Text,
  handBookDiIcon: Text,
  kMbIcon: Text,
  upgradIcon: Text,
  handbookIcon: Text,
  icon: Text,
});
