import { rows } from '#tables/core/TableWriter';
import { MysticGiftUIConfigLO } from '#tables/gifts/MysticGiftUIConfigLO';

export default rows(MysticGiftUIConfigLO, [{ id: 1, uiid: 'MYSTIC_GIFT' }]);
