import { rows } from '#tables/core/TableWriter';
import { HangMonsterSelectLO } from '#tables/hang/HangMonsterSelectLO';

export default rows(
  HangMonsterSelectLO,
  Array.from({ length: 40 }, (_, index) => index + 1).flatMap((hangId) =>
    [1, 2, 3].map((wave) => ({ id: hangId * 10 + wave, hangId, point: wave, ramdomList: [1, 2, 3] })),
  ),
);
