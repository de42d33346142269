import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrChange } from '#model/attribute/attrChanges';
import { AttrChangeRow } from '#model/attribute/view/AttrChangeRow';
import { gainSheet } from '#model/quality/growthPieces';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, list, repeat, stack, title } from '#ui/layout/pieces';
import { EquipDecomposeView } from '../decompose/EquipDecomposeView';
import { EquipModule } from '../EquipModule';
import { EquipMsg } from '../EquipMsg';
import { EquipSlotItem } from '../view/cells/EquipSlotItem';

const EquipRefineViewH = bind(
  CBaseView,
  {
    headBox: stack(
      {},
      {
        stageImg: image('art_spot_7', { w: 640, h: 352, stretch: true }),
        slotBox: repeat(() => EquipSlotItem, { flow: 'grid', columns: 4, gap: 32, w: 536, h: 252 }),
      },
    ),
    contentBox: gainSheet({
      totalTF: title('装备加成', { size: TypeSize.large, color: Look.ink }),
      attrList: list(() => AttrChangeRow, { w: 496, fill: false, gap: 0, empty: '还没有装备，闯荡江湖时可以拾得' }),
    }),
    closedTF: label('精炼尚未开放，多余的装备可以分解', { color: Look.fadedInk }),
    openDecomposeBtn: button('分解装备', { main: true }),
  },
  { w: 640, h: 1000 },
);

/** The refine tab while refine is closed: what is worn and what that gives, and the way to the decompose panel. */
@component('EquipRefineView')
export class EquipRefineView extends EquipRefineViewH {
  override regView(): void {
    this.regViewFun(EquipModule.ins, EquipMsg.EQUIP_RECONNECT, this.onUpdate);
  }

  override onShow(): void {
    this.addClick(this.openDecomposeBtn, () => EquipDecomposeView.openUI());
  }

  onUpdate(): void {
    this.slotBox.show(EquipModule.ins.equipTypeLose, (slot, { equipType }) => slot.setData(equipType, false));
    this.attrList.array = wornTotals();
  }
}

/** In the order of the attributes' table. */
function wornTotals(): AttrChange[] {
  const sums = AttributeMgr.ins.mergeFixedValue({}, EquipModule.ins.getAttr() ?? []);
  return PlayValuesLO.getAll().flatMap(({ id: type }) => {
    const value = sums[type];
    if (!value) return [];
    const [name = '', now = ''] = AttributeMgr.getAlterTrans({ type, value });
    return { name, now };
  });
}
