import { rows } from '#tables/core/TableWriter';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { wayToBuy } from '../item/stamina';
import { WARRANT } from './copies';

export default rows(VitalitySettingLO, [
  {
    id: WARRANT,
    name: '海捕文书',
    desc: '六扇门每日签发，缉拿一名要犯所需。',
    url: 'ware_wanted-notice_paper',
    quality: 3,
    gainType: [wayToBuy(WARRANT)],
    limit: 10,
    dailyBuyLimit: 5,
    costItem: '0_1_30',
  },
]);
