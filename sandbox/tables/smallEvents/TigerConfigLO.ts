import { rows } from '#tables/core/TableWriter';
import { TigerConfigLO } from '#tables/smallEvents/TigerConfigLO';
import { rowsOf } from '../activity/activityRows';
import { SLOT_MACHINE } from './activities';

const SYMBOLS = ['2_1302_1', '2_1102_20', '2_1103_5', '2_1003_1', '2_1401_1', '0_1_88'];

export default rows(
  TigerConfigLO,
  rowsOf(
    SLOT_MACHINE,
    SYMBOLS.map((rewards) => ({ rewards })),
  ),
);
