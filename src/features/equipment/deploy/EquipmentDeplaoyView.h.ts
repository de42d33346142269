import { RedPointId } from '#framework/redPoints/RedPointId';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, list, repeat, row, spine, title, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { EquipmentBaseItem } from '../view/EquipmentBaseItem';
import { EquipmentCurrencyItem } from '../view/EquipmentCurrencyItem';
import { EquipmentDelaoyFilterItem } from './EquipmentDelaoyFilterItem';
import { EquipmentSlotView } from './EquipmentSlotView';

const sixSlots = (x: number) =>
  repeat(() => EquipmentSlotView, { flow: 'grid', columns: 2, gap: 4, x, y: 4, w: 212, h: 320 });
const FOOT = { x: 0, y: 0, w: 640, h: 160 };

export const EquipmentDeplaoyViewH = bind(
  CBaseView,
  {
    deployItems: box(
      { w: 640, h: 392 },
      {
        stageImg: image('art_spot_7', { x: 0, y: 0, w: 640, h: 392, stretch: true }),
        auraSpine: spine('ui_jingjie_halo', { x: 0, y: 24, scale: 1.2, play: 'loop', loop: true }),
        emblemImg: image('ui_emblem_yin-yang', { x: 0, y: 24, w: 152, h: 152 }),
        leftSlots: sixSlots(-196),
        rightSlots: sixSlots(196),
        fightBox: backed(
          row(
            { x: 0, y: -120, w: 160, h: 44, gap: 0 },
            {
              fightNameTF: title('战力', { size: TypeSize.normal, color: Look.gold }),
              fightTF: label('', { w: 88, color: Look.paper }),
            },
          ),
          LookPicture.plate,
        ),
      },
    ),
    barBox: box(
      { w: 640, h: 72 },
      {
        menu: view(() => CommonSelectMenuButton, { x: -216, y: 0 }),
        storageBox: row(
          { x: 160, y: 0, w: 320, h: 72, gap: 8, justify: 'end', live: true },
          {
            storageNumTF: label('', { size: TypeSize.large }),
            storageAddBtn: button('', { w: 72, h: 72 }, { addImg: image('plus', { w: 40, h: 40 }) }),
          },
        ),
      },
    ),
    itemList: list(() => EquipmentBaseItem, { grid: true, empty: '暂无器魂，闯荡江湖时可以拾得' }),
    footBox: box(
      { w: 640, h: 160 },
      {
        normalBox: box(FOOT, {
          handBooksBtn: button(
            '图鉴',
            { x: -162, y: 44, w: 316, h: 72 },
            { bookRed: redPoint(RedPointId.EQUIPMENT_HANDBOOK) },
          ),
          detailBtn: button('总加成', { x: 162, y: 44, w: 316, h: 72 }),
          qualiyBtn: button(
            '一键强化',
            { main: true, x: 108, y: -40, w: 424 },
            { refineRed: redPoint(RedPointId.EQUIPMENT_REFINE) },
          ),
        }),
        disintBox: box(FOOT, {
          filterBox: view(() => EquipmentDelaoyFilterItem, { x: 0, y: 44 }),
          curBox: row(
            { x: 0, y: -40, w: 208, h: 72, gap: 8, live: true },
            { curItem1: view(() => EquipmentCurrencyItem), curItem2: view(() => EquipmentCurrencyItem) },
          ),
          sureBtn: button('确认分解', { main: true, x: 216, y: -40 }),
        }),
        disintBtn: button('分解', { x: -216, y: -40 }),
      },
    ),
  },
  { w: 640, h: 1000, gap: 8 },
);
