import { EquipBaseItem } from '#features/equip/view/cells/EquipBaseItem';
import { qualityStage } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { CommonTabListScript } from '#ui/frames/CommonTabListScript';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { button, image, label, repeat, row, view } from '#ui/layout/pieces';
import { GemstonePutItem } from './GemstonePutItem';
import { GemstoneSlotInfoItem } from './GemstoneSlotInfoItem';

const ROW = { flow: 'row', justify: 'center' } as const;

export const GemstoneDeployViewH = bind(
  CBaseView,
  {
    deployBox: qualityStage(
      { grow: true, w: 640 },
      {
        emblemImg: image('ui_emblem_cut-diamond', { x: 0, y: 88, w: 144, h: 144 }),
        curEquipItem: view(() => EquipBaseItem, { x: 0, y: 88 }),
        slotItems: repeat(() => GemstonePutItem, { ...ROW, x: 0, y: -76, w: 560, h: 168, gap: 72 }),
        closedTF: label('装备的孔位暂未开放，合成所得可镶嵌于功法', { x: 0, wbottom: 24, ...ON_PICTURE }),
      },
    ),
    slotBox: repeat(() => GemstoneSlotInfoItem, { ...ROW, w: 640, h: 136, gap: 8 }),
    tabList: view(() => CommonTabListScript, { h: 336 }),
    bottomBox: row(
      { gap: 24 },
      { detailBtn: button('总加成'), oneKeyDeployBtn: button('一键镶嵌', { main: true, w: 280 }) },
    ),
  },
  { w: 640, h: 976, gap: 16 },
);
