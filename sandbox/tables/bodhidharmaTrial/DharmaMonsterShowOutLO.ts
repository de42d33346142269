import { DharmaMonsterShowOutLO } from '#tables/bodhidharmaTrial/DharmaMonsterShowOutLO';
import { rows } from '#tables/core/TableWriter';
import { WAVES, waveColumns } from '../hang/waves';

export default rows(
  DharmaMonsterShowOutLO,
  WAVES.map((wave, index) => ({ id: index + 1, ...waveColumns(wave) })),
);
