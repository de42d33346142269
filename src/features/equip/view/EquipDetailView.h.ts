import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, image, label, repeat, row, scroll, view } from '#ui/layout/pieces';
import { EquipBaseItem } from './cells/EquipBaseItem';
import { EquipDetailAttrItem } from './cells/EquipDetailAttrItem';
import { fightChange, heading, INNER, paper, SHEET } from './detailSheet';
import { EquipDetailBtn } from './EquipDetailBtn';

const attrRows = () => repeat(() => EquipDetailAttrItem, { gap: 0 });

export const EquipDetailViewH = bind(
  CBaseView,
  {
    paperImg: paper(),
    headBox: box(
      { w: INNER, h: 216 },
      {
        bgImg: image('', { x: 0, y: 0, w: INNER, h: 216, stretch: true }),
        qualityImg: image('', { x: 0, y: 0, w: INNER, h: 216, stretch: true }),
        baseItem: view(() => EquipBaseItem, { x: 0, y: 38 }),
        nameTF: label('', { x: 0, y: -44, w: 280, size: TypeSize.large }),
        qualityNameTF: label('', { x: -4, y: -80, size: TypeSize.small, align: 'right' }),
        typeTF: label('', { x: 4, y: -80, size: TypeSize.small, align: 'left' }),
        wearImg: image('seal_已穿', { x: 112, y: 52, w: 48, h: 72, angle: 12 }),
      },
    ),
    fightBox: fightChange(ON_PICTURE),
    tabBox: backed(
      row(
        { w: INNER },
        {
          equipTab: view(() => EquipDetailBtn, {}, { text: '装备' }),
          gemTab: view(() => EquipDetailBtn, {}, { text: '宝石' }),
        },
      ),
      LookPicture.plate,
    ),
    attrPanel: scroll(
      { grow: false, w: INNER, gap: 8 },
      {
        baseBox: column({ gap: 0 }, { baseTitleTF: heading('基础属性'), baseAttrBox: attrRows() }),
        extraBox: column({ gap: 0 }, { extraTitleTF: heading('附加属性'), extraAttrBox: attrRows() }),
      },
    ),
    gemTF: label('尚未镶嵌宝石', { over: true, color: Look.fadedInk }),
    btnBox: row(
      { gap: 8 },
      {
        forgeBtn: button('锻造'),
        decomposeBtn: button('分解', { w: 148 }),
        replaceBtn: button('替换', { w: 148, main: true }),
        wearBtn: button('穿戴', { main: true }),
      },
    ),
  },
  SHEET,
);
