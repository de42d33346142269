// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, label, list, redDot, row, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { EquipBaseItem } from '../view/cells/EquipBaseItem';

const EquipForgeViewH = bind(
  CBaseView,
  {
    baseItem: view(() => EquipBaseItem),
    suitNameTF: label(),
    suitContentTF: label('', { wrap: true }),
    menuBox: row({}, { qualityMenu: view(() => CommonSelectMenuButton), typeMenu: view(() => CommonSelectMenuButton) }),
    itemList: list(() => EquipBaseItem, { grid: true }),
    extraCostView: row(
      {},
      {
        extraCost: view(() => CostItemComp),
        chooseBtn: button('选择', {}, { chooseRedImg: redDot() }),
      },
    ),
    fixedCost: view(() => CostItemComp),
    forgeTF: label(),
    btnBox: row({}, { backpackBtn: button('行囊'), forgeBtn: button('锻造', { main: true }) }),
  },
  { w: 640, h: 1000 },
);

/** The layout of forging. Forging is closed: no tab shows it, and the server has no request for it. */
@component('EquipForgeView')
export class EquipForgeView extends EquipForgeViewH {}
