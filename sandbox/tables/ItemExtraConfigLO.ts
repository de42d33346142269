import { rows } from '#tables/core/TableWriter';
import { ItemExtraConfigLO } from '#tables/ItemExtraConfigLO';

export default rows(ItemExtraConfigLO, [{ id: 1201, typeIcon: 'img_common_suipian' }]);
