import { Int, Text, table } from '../core/table';

/** The entries of the mystic gifts. */
export const MysticGiftUIConfigLO = table('MysticGiftUIConfigLO', { id: Int, uiid: Text });
