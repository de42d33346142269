// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, repeat, row, view } from '#ui/layout/pieces';
import { EquipBaseItem } from '../view/cells/EquipBaseItem';
import { EquipSlotItem } from '../view/cells/EquipSlotItem';
import { EquipAttrDescItem } from './EquipAttrDescItem';

const EquipForgeUpQualityViewH = bind(
  CBaseView,
  {
    qualityBox: row({}, { curQualityImg: image(), baseItem: view(() => EquipBaseItem), nextQualityImg: image() }),
    nameTF: label('', { size: TypeSize.large }),
    descTF: label('', { wrap: true }),
    attrBox: row(
      { grow: true, align: 'start' },
      { baseAttrPanel: repeat(() => EquipAttrDescItem), extraAttrPanel: repeat(() => EquipAttrDescItem) },
    ),
    slotBox: repeat(() => EquipSlotItem, { flow: 'grid', columns: 4 }),
    costBox: rewardRow(),
    limitTF: label('', { color: Look.cinnabar }),
    saveBtn: button('保存', { main: true }),
  },
  { w: 640, h: 1000 },
);

/** The layout of raising a piece's quality, which is closed as forging is. */
@component('EquipForgeUpQualityView')
export class EquipForgeUpQualityView extends EquipForgeUpQualityViewH {}
