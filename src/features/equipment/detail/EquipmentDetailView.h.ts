import { fightChange, heading, INNER, paper, SHEET } from '#features/equip/view/detailSheet';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, column, image, label, repeat, row, scroll, stack, view } from '#ui/layout/pieces';
import { EquipmentBaseItem } from '../view/EquipmentBaseItem';
import { EquipmentCostItem } from '../view/EquipmentCostItem';
import { EquipmentDetailAttrItem } from './EquipmentDetailAttrItem';
import { EquipmentSuitLineItem, EquipmentSuitPieceItem } from './suitRows';

const NOTE = { size: TypeSize.small, color: Look.fadedInk };
const attrRows = () => repeat(() => EquipmentDetailAttrItem, { gap: 0 });
const action = (text: string) => button(text, { main: true });

export const EquipmentDetailViewH = bind(
  CBaseView,
  {
    paperImg: paper(),
    headBox: box(
      { w: INNER, h: 152 },
      {
        bgImg: image('', { x: 0, y: 0, w: INNER, h: 152, stretch: true }),
        qualityImg: image('', { x: 0, y: 0, w: INNER, h: 152, stretch: true }),
        baseItemNode: view(() => EquipmentBaseItem, { x: -80, y: 0, scale: 0.92 }),
        nameTF: label('', { x: -16, y: 32, w: 152, size: TypeSize.large, align: 'left' }),
        qualityNameTF: label('', { x: -16, y: -20, align: 'left' }),
        suoBtn: button('', { skin: '', x: 104, y: -28, w: 72, h: 72 }, { suoImg: image('', { w: 44, h: 44 }) }),
      },
    ),
    fightBox: fightChange({ stroke: Look.ink }),
    allInfosPanel: scroll(
      { grow: false, w: INNER, gap: 8 },
      {
        baseBox: column(
          { gap: 0 },
          { curBaseTF: heading(), levelItem: view(() => EquipmentDetailAttrItem), baseAttrBox: attrRows() },
        ),
        extraBox: column({ gap: 0 }, { extraTitleTF: heading('随机属性'), extraAttrBox: attrRows() }),
        suitBox: column(
          { w: 288, gap: 4 },
          {
            suitNameTF: heading(),
            suitActivateNumTF: label(),
            suitCompsBox: repeat(() => EquipmentSuitPieceItem, { flow: 'grid', columns: 2, gap: 0, w: 288 }),
            suitAttrBox: repeat(() => EquipmentSuitLineItem, { gap: 0 }),
            suitActivateTF: label('', { w: 280, wrap: true, size: TypeSize.small, color: Look.jade }),
            handBookPreBox: row(
              { gap: 8 },
              {
                handBookTF: label('随机获得一种', NOTE),
                handDetailBtn: button('预览', { w: 112, h: 56, size: TypeSize.normal }),
              },
            ),
          },
        ),
      },
    ),
    costBox: view(() => EquipmentCostItem),
    btnBox: stack(
      {},
      { wearBtn: action('穿戴'), strengthenBtn: action('强化'), putBtn: action('放入'), removeBtn: action('取出') },
    ),
    infoNode: label('强化等级随部位保留', NOTE),
  },
  SHEET,
);
