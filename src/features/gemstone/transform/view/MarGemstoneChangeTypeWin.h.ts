import { CostList } from '#model/cell/CostList';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { currencyPanel } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, list, row, title, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { PLUS } from '../../view/GemSocket';
import { MartialArtsGemstoneChangeItem } from './MartialArtsGemstoneChangeItem';

const FROM = { x: -136, y: 40 };
const TO = { x: 136, y: 40 };
const CELL = { w: 110, h: 110 };
const MENU = { maxH: 400 };

export const MarGemstoneChangeTypeWinH = bind(CBaseWin, {
  titleTF: title('注解置换'),
  currencyBox: currencyPanel(),
  tableBox: backed(
    box(
      { w: 560, h: 240 },
      {
        selectEmptyBox: image('img_common_pzk00', { ...FROM, ...CELL }),
        selectItem: view(() => RewardCell, FROM),
        arrowImg: image('ui_emblem_cycle', { x: 0, y: FROM.y, w: 64, h: 64 }),
        changeBox: backed(
          box({ ...TO, ...CELL }, { plusImg: image(PLUS, { x: 0, y: 0, w: 48, h: 48 }) }),
          'img_common_pzk00',
        ),
        changeItem: view(() => RewardCell, TO),
        changeBtn: box({ ...TO, ...CELL }),
        descTF: label('', { x: 0, y: -84, w: 512, size: TypeSize.small, color: Look.deepPaper }),
      },
    ),
    LookPicture.tips,
  ),
  menuBox: row(
    { gap: 24 },
    { typeMenu: view(() => CommonSelectMenuButton, {}, MENU), levelMenu: view(() => CommonSelectMenuButton, {}, MENU) },
  ),
  list: list(() => MartialArtsGemstoneChangeItem, { h: 392, grid: true, empty: '没有符合条件的注解' }),
  costBox: view(() => CostList),
  sureBtn: button('置换', { main: true, w: 280 }),
});
