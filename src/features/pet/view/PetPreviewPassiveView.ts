import { component } from '#engine/scene/ClassRegistry';
import { PetBuffLevelConfigLO } from '#tables/pet/PetBuffLevelConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { type PetBuff, PetBuffBox } from './PetBuffBox';

const SHOWN_LEVEL = 5;

const PetPreviewPassiveViewH = bind(
  CBaseView,
  { passiveList: list(() => PetBuffBox, { grid: true, gap: 16, empty: '这位侠客没有被动技能' }) },
  { w: 496, h: 704 },
);

/** Every passive that a wash can bring, once in each quality. */
@component('PetPreviewPassiveView')
export class PetPreviewPassiveView extends PetPreviewPassiveViewH {
  onRefresh(): void {
    const lastQuality = new Map<number, number>();
    const passives: PetBuff[] = [];
    for (const row of PetBuffLevelConfigLO.getAll()) {
      if (row.level < SHOWN_LEVEL || lastQuality.get(row.buffId) === row.quality) continue;
      lastQuality.set(row.buffId, row.quality);
      passives.push(row);
    }
    this.passiveList.array = passives.sort((a, b) => a.quality - b.quality);
    this.passiveList.scrollTo(0);
  }
}
