import { rows } from '#tables/core/TableWriter';
import { EquipChapterConfigLO } from '#tables/gear/EquipChapterConfigLO';

export default rows(EquipChapterConfigLO, [
  { id: 1, qualityWeight: { 1: 700, 2: 260, 3: 40 } },
  { id: 2, qualityWeight: { 1: 350, 2: 420, 3: 200, 4: 30 } },
  { id: 3, qualityWeight: { 2: 380, 3: 420, 4: 175, 5: 25 } },
  { id: 4, qualityWeight: { 3: 450, 4: 390, 5: 145, 6: 15 } },
  { id: 5, qualityWeight: { 4: 600, 5: 360, 6: 40 } },
]);
