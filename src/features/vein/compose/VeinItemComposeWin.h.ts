import { CBaseWin } from '#ui/base/CBaseWin';
import { HelperBtn } from '#ui/frames/HelperBtn';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { box, button, image, label, list, repeat, row, title, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { VeinElixirItem } from '../view/VeinElixirItem';
import { VeinElixirBoxItem } from './VeinElixirBoxItem';

export const VeinItemComposeWinH = bind(
  CBaseWin,
  {
    titleTF: title('丹药合成'),
    furnaceBox: box(
      { w: 560, h: 432 },
      {
        hillsImg: image('ui_banner_purple', { x: 0, y: 0, w: 560, h: 432 }),
        furnaceImg: image('ui_emblem_cauldron', { x: 0, y: 80, w: 208, h: 208, alpha: 0.5 }),
        composeResultImg: image('', { x: 0, y: 100, w: 120, h: 120 }),
        nameTF: label('', { x: 0, y: 0, size: 28, ...ON_PICTURE }),
        rateNameTF: label('成功率:', { x: 16, y: -40, align: 'right', ...ON_PICTURE }),
        rateTF: label('', { x: 24, y: -40, size: 28, align: 'left', color: Look.gold, stroke: Look.ink }),
        itemBoxes: repeat(() => VeinElixirBoxItem, { flow: 'row', x: 0, y: -124, gap: 4 }),
        helpBtn: view(() => HelperBtn, { x: 232, y: 168 }, { helpId: 'VEIN_COMPOSE_HELP' }),
      },
    ),
    menuBox: row({ w: 560, justify: 'start' }, { menu: view(() => CommonSelectMenuButton) }),
    panel: list(() => VeinElixirItem, { grid: true, h: 288, gap: 12, empty: '暂无丹药~' }),
    btnBox: row({ gap: 48 }, { oneKeyBtn: button('一键合成'), composeBtn: button('合成', { main: true }) }),
  },
  { gap: 12 },
);
