import { values } from '#tables/core/TableWriter';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';

export default values(MartialArtsValueConfigLO, {
  MARTIAL_ARTS_LEVEL_RANGE: 20,
  FEATURE_DISTINGUISH_CONDITION_ID: 'CLOSED',
  UPGRADE_STAR_SPLIT: '2099-01-01 00:00:00',
  UPGRADE_STAR_CONDITION_REQUIRE: 8,
  ONE_KEY_UPGRAD_CONDITIONID: 'LEVEL_30',
  TOGETHER_OPEN_CONDITION: 'LEVEL_40',
  UPGRAD_AMOUNT: [10, 5, 1],
  ONE_KEY_UPSTAR: 5,
});
