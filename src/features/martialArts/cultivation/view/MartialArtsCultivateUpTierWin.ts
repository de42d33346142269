import { component } from '#engine/scene/ClassRegistry';
import { attrChanges } from '#model/attribute/attrChanges';
import { GrowthResultScene } from '../../growth/view/GrowthResultScene';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import { tierRow } from '../cultivationLines';

/** What a new tier has brought. */
@component('MartialArtsCultivateUpTierWin')
export class MartialArtsCultivateUpTierWin extends GrowthResultScene {
  override onRefresh(onlyId: number): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    const { lineId, tierLo } = card.cultivationVo;
    this.showResult(card, {
      title: '潜修成功',
      sound: 'zhaoshi_fuse',
      changes: [
        { name: '潜修', now: `${card.tierLv - 1}重`, next: `${card.tierLv}重` },
        ...attrChanges(tierRow(lineId, card.tierLv - 1)?.attrs, tierLo?.attrs ?? []),
      ],
      text: MartialArtsUtil.desc(tierLo?.skillTag2Lv),
    });
  }
}
