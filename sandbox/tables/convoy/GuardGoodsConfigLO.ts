import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import { rows } from '#tables/core/TableWriter';
import { GOODS, GROUP } from './convoys';

export default rows(
  GuardGoodsConfigLO,
  GOODS.map(({ load, ...goods }) => ({
    ...goods,
    id: goods.quality,
    group: GROUP,
    bodyguardSize: 3,
    playerGuardSize: 5,
    lowRewards: load,
    escortRewards: '0_1_20',
    buyInsuranceTimes: 3,
  })),
);
