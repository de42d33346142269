import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, image, label, redDot, repeat, row, scroll, view } from '#ui/layout/pieces';
import { MartialArtsEquipBaseItem } from '../view/MartialArtsEquipBaseItem';
import { MartialArtsEquipDetailAttrItem } from '../view/MartialArtsEquipDetailAttrItem';
import { MartialArtsEquipSuitItem } from '../view/MartialArtsEquipSuitItem';
import { pieceHead } from '../view/pieceHead';

const BLOCK = { w: 448, gap: 4 };
const BUTTON = { w: 152, h: 80 };
const heading = (text: string) => label(text, { w: 448, color: Look.cinnabar, align: 'left' });
const attrGrid = () =>
  repeat(() => MartialArtsEquipDetailAttrItem, { flow: 'grid', w: 448, columns: 2, gap: 0, justify: 'start' });

export const MartialArtsEquipDetailWinH = bind(
  CBaseWin,
  {
    headBox: pieceHead(496, { baseItem: view(() => MartialArtsEquipBaseItem) }),
    equipPanel: scroll(
      { w: 496, h: 200, gap: 16 },
      {
        baseBox: column(BLOCK, { baseTitleTF: heading('基础属性'), baseAttrBox: attrGrid() }),
        extraBox: column(BLOCK, { extraTitleTF: heading('额外属性'), extraAttrBox: attrGrid() }),
        suitBox: view(() => MartialArtsEquipSuitItem),
      },
    ),
    lineImg: image('divider', { w: 480, h: 16, stretch: true }),
    descTF: label('', { w: 448, wrap: true, color: Look.fadedInk }),
    btnBox: row(
      { gap: 16 },
      {
        taskOffBtn: button('卸下', BUTTON),
        replaceBtn: button('替换', BUTTON, { replaceRedImg: redDot({ x: 68, y: 32 }) }),
        sureBtn: button('强化', { ...BUTTON, main: true }, { redImg: redDot({ x: 68, y: 32 }) }),
      },
    ),
  },
  { frame: 'card', w: 560, gap: 16, pad: 32 },
);
