import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { AttrLineItem } from '#model/attribute/view/AttrLineItem';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, column, image, label, list, title } from '#ui/layout/pieces';
import { EquipDecomposeView } from '../decompose/EquipDecomposeView';
import { EquipModule } from '../EquipModule';
import { EquipMsg } from '../EquipMsg';
import { besideHero, gearSlots, heroInRoom } from '../view/heroAmongGear';

const COLUMN_GAP = 64;

const EquipRefineViewH = bind(
  CBaseView,
  {
    ...heroInRoom(),
    slotBox: gearSlots(),
    tabletImg: image('main_tablet', { x: 0, y: -116, w: 256, h: 64, stretch: true }),
    totalTF: title('装备加成', { x: 0, y: -116, size: TypeSize.large, color: Look.deepPaper }),
    sheetBox: backed(
      column(
        { x: 0, y: -344, w: 688, h: 384, pad: 32, gap: 8 },
        {
          attrList: list(() => AttrLineItem, {
            grid: true,
            w: 512,
            fill: false,
            gap: 0,
            empty: '闯荡江湖时可以拾得装备',
          }),
          closedTF: label('精炼尚未开放，多余的装备可以分解', { color: Look.fadedInk }),
          openDecomposeBtn: button('分解装备', { main: true, h: 80 }),
        },
      ),
      LookPicture.window,
    ),
  },
  { w: 720, h: 1080 },
);

/** The refine tab while refine is closed: the hero among their gear, what it gives, and the way to the decompose panel. */
@component('EquipRefineView')
export class EquipRefineView extends EquipRefineViewH {
  override regView(): void {
    this.regViewFun(EquipModule.ins, EquipMsg.EQUIP_RECONNECT, this.onUpdate);
  }

  override onShow(): void {
    this.attrList.spacingX = COLUMN_GAP;
    this.attrList.renderHandler = (line) => line.show();
    this.addClick(this.openDecomposeBtn, () => EquipDecomposeView.openUI());
  }

  onUpdate(): void {
    this.roleModel.showRole(PlayerModule.ins.vo.role);
    this.slotBox.show(EquipModule.ins.equipTypeLose, (slot, { equipType }, index) => {
      besideHero(slot, index);
      slot.setData(equipType, false);
    });
    this.attrList.array = wornTotals();
  }
}

/** In the order of the attributes' table. */
function wornTotals(): AttrValue[] {
  const sums = AttributeMgr.ins.mergeFixedValue({}, EquipModule.ins.getAttr() ?? []);
  return PlayValuesLO.getAll().flatMap(({ id: type }) => {
    const value = sums[type];
    return value ? [{ type, value }] : [];
  });
}
