import { EquipBaseItem } from '#features/equip/view/cells/EquipBaseItem';
import { CBaseView } from '#ui/base/CBaseView';
import { CommonTabListScript } from '#ui/frames/CommonTabListScript';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, button, image, repeat, row, view } from '#ui/layout/pieces';
import { GemstonePutItem } from './GemstonePutItem';
import { GemstoneSlotInfoItem } from './GemstoneSlotInfoItem';

const ROW = { flow: 'row', justify: 'center' } as const;

export const GemstoneDeployViewH = bind(
  CBaseView,
  {
    deployBox: backed(
      box(
        { w: 640, h: 312 },
        {
          emblemImg: image('ui_emblem_cut-diamond', { x: 0, y: 76, w: 128, h: 128, alpha: 0.5 }),
          curEquipItem: view(() => EquipBaseItem, { x: 0, y: 76 }),
          slotItems: repeat(() => GemstonePutItem, { ...ROW, x: 0, y: -76, w: 560, h: 168, gap: 92 }),
        },
      ),
      LookPicture.tips,
    ),
    slotBox: repeat(() => GemstoneSlotInfoItem, { ...ROW, w: 640, h: 136, gap: 8 }),
    tabList: view(() => CommonTabListScript, { h: 392 }),
    bottomBox: row(
      { gap: 24 },
      { detailBtn: button('总加成'), oneKeyDeployBtn: button('一键镶嵌', { main: true, w: 280 }) },
    ),
  },
  { w: 640, h: 976, gap: 16 },
);
