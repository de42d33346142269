// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { gainSheet } from '#model/quality/growthPieces';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat, scroll } from '#ui/layout/pieces';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';
import { MartialArtsEquipWashAttrItem } from './MartialArtsEquipWashAttrItem';
import { heading, showcase } from './pieces';
import { RaiseTab } from './RaiseTab';

const attrLines = () => repeat(() => MartialArtsEquipWashAttrItem, { w: 496, gap: 0 });

const MartialArtsEquipWashViewH = bind(RaiseTab, {
  showcase: showcase(),
  sheetBox: gainSheet({
    attrPanel: scroll(
      { live: true, gap: 8 },
      {
        nowTitleTF: heading('当前属性'),
        attrBox: attrLines(),
        newTitleTF: heading('洗炼结果'),
        newAttrBox: attrLines(),
        emptyBox: label('尚未洗炼', { color: Look.fadedInk }),
      },
    ),
  }),
});

/** A piece's extra attributes beside those that a wash has drawn. The scene doesn't offer this tab. */
@component('MartialArtsEquipWashView')
export class MartialArtsEquipWashView extends MartialArtsEquipWashViewH {
  protected override readonly uiId = UiId.MARTIAL_ARTS_EQUIP_WASH;

  protected override draw(piece: MartialArtsEquipVoData): void {
    if (!piece.isCanWash()) return;
    this.showcase.setData(piece);
    this.attrBox.show(piece.equipAttrs, (item, entry) => item.setData(entry));
    this.newAttrBox.show(piece.washEquipAttrs, (item, entry) => item.setData(entry));
    this.emptyBox.visible = piece.washEquipAttrs.length === 0;
  }
}
