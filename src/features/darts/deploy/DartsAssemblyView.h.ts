import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { backed, box, button, label, list, redDot, repeat, row, title, view } from '#ui/layout/pieces';
import { attrGrid } from '../view/DartsAttrItem';
import { MIDDLE, screenCover } from '../view/pieces';
import { DartsDeployItem } from './DartsDeployItem';
import { DartsDeploySlotItem } from './DartsDeploySlotItem';

export const DartsAssemblyViewH = bind(
  CBaseView,
  {
    slotHomeBox: backed(
      box(
        { w: 640, h: 256 },
        {
          slotBox: repeat(() => DartsDeploySlotItem, { flow: 'row', x: 0, y: 44, gap: 28 }),
          attrBox: attrGrid({ x: 0, y: -88 }),
        },
      ),
      'ui_banner_night',
    ),
    itemList: list(() => DartsDeployItem, { grid: true, gap: 8, pad: 4 }),
    hintTF: label('点击装配或卸下，长按查看详情', { size: TypeSize.small, color: Look.fadedInk }),
    btnBox: row(
      { gap: 8 },
      {
        presetBtn: button('释放时机'),
        oneKeyWearBtn: button('一键装配'),
        oneKeyUpBtn: button('一键强化', { main: true }, { upRedImg: redDot({ x: 92, y: 32, visible: false }) }),
      },
    ),
    standBox: box(screenCover({ visible: false }), {
      standItem: view(() => DartsDeployItem, MIDDLE),
      standTF: title('请选择要替换的槽位', { x: 0, y: 232, stroke: Look.ink }),
    }),
  },
  { gap: 12 },
);
