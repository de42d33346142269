import { qualityStage } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import {
  button,
  column,
  emptyState,
  image,
  label,
  list,
  repeat,
  row,
  scroll,
  spine,
  stack,
  title,
  view,
} from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { EquipmentBaseItem } from '../view/EquipmentBaseItem';
import { EquipmentCurrencyItem } from '../view/EquipmentCurrencyItem';
import { EquipmentDeployItem } from '../view/EquipmentDeployItem';
import { EquipmentWashEntryItem } from './EquipmentWashEntryItem';

export const EquipmentWashViewH = bind(
  CBaseView,
  {
    stageBox: qualityStage(
      { w: 640, h: 336 },
      {
        auraSpine: spine('ui_jingjie_halo', { x: 0, y: 32, scale: 1.5, play: 'loop', loop: true }),
        checkBtn: button(
          '',
          { skin: '', x: 0, y: 32, w: 168, h: 168 },
          { emptyImg: image('dizuo_0', { w: 168, h: 168 }), addImg: image('plus', { w: 72, h: 72 }) },
        ),
        deployItem: view(() => EquipmentDeployItem, { x: 0, y: 32, scale: 1.7 }),
        nameTF: title('', { x: 0, y: -88, stroke: Look.ink }),
        timesTF: label('', { x: 0, y: -128, size: TypeSize.small, ...ON_PICTURE }),
      },
    ),
    bottomNode: stack(
      { grow: true, fill: true },
      {
        checkQHBox: column(
          { fill: true, gap: 8, align: 'start' },
          {
            menu: view(() => CommonSelectMenuButton),
            itemList: list(() => EquipmentBaseItem, { grid: true, empty: '暂无可洗练的器魂，品质够高方可洗练' }),
          },
        ),
        washQHBox: column(
          { fill: true },
          {
            washItemPanel: scroll({}, { washAttrBox: repeat(() => EquipmentWashEntryItem, { gap: 8 }) }),
            curBox: row(
              { w: 640, h: 40, gap: 48, live: true },
              { curItem1: view(() => EquipmentCurrencyItem), curItem2: view(() => EquipmentCurrencyItem) },
            ),
            washBtnBox: row(
              { w: 640, h: 80, gap: 48, live: true },
              { saveBtn: button('保存'), washBtn: button('洗练', { main: true }) },
            ),
          },
        ),
      },
    ),
    tipsBox: emptyState('洗练可重铸器魂的随机属性，满意的可先锁定\n点击上方加号，放入要洗练的器魂'),
  },
  { w: 640, h: 1000 },
);
