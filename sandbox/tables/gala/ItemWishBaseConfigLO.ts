import { rows } from '#tables/core/TableWriter';
import { ItemWishBaseConfigLO } from '#tables/gala/ItemWishBaseConfigLO';
import { GALA_WINE, wine } from './activities';

export default rows(ItemWishBaseConfigLO, [{ id: GALA_WINE, costItems: wine(1), linkUiid: 'GALA_SIGN' }]);
