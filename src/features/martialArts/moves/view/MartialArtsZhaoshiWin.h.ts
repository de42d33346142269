import { CostList } from '#model/cell/CostList';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  column,
  image,
  label,
  redDot,
  richText,
  row,
  scroll,
  title,
  view,
} from '#ui/layout/pieces';
import { BonusGrid } from '../../view/cell/BonusGrid';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';
import { MartialArtsZhaoshiBaseCell } from './MartialArtsZhaoshiBaseCell';

const WIDTH = 544;
const name = { color: Look.ink, align: 'left' } as const;

export const MartialArtsZhaoshiWinH = bind(CBaseWin, {
  titleTF: title('心法'),
  headBox: box(
    { w: WIDTH, h: 200 },
    {
      qualityDiImg: image('', { x: -176, y: 0, w: 208, h: 208 }),
      baseItem: view(() => MartialArtsZhaoshiBaseCell, { x: -176, y: 0, scale: 1.25 }),
      name1TF: title('', { ...name, x: -64, y: 36, size: 72, color: Look.cinnabar }),
      name2TF: title('', { ...name, x: 8, y: 28, size: 40 }),
      levelTF: label('', { x: -56, y: -24, align: 'left' }),
      limitTitleTF: label('上限：', { x: -56, y: -60, color: Look.fadedInk, align: 'left' }),
      levelLimitTF: label('', { x: 16, y: -60, color: Look.fadedInk, align: 'left' }),
      martialArtsItem: view(() => MartialArtsBaseCell, { x: 208, y: 0, scale: 0.8, visible: false }),
      noWearTF: label('未穿戴', { x: 208, y: 0, color: Look.fadedInk, visible: false }),
    },
  ),
  attrPanel: view(() => BonusGrid, { w: WIDTH }),
  skillPanel: scroll(
    { h: 144, gap: 8, pad: [0, 24, 0, 24], align: 'start', live: true },
    {
      skillDescHtml: richText('', { w: 512 }),
      stageBox: row(
        { w: 512, h: 48, gap: 16, justify: 'start', live: true },
        {
          stageImg: backed(
            box({ w: 80, h: 36 }, { stageTF: label('', { x: 0, y: 0, color: Look.paper }) }),
            LookPicture.plate,
          ),
          stageDescHtml: richText('', { w: 416 }),
        },
      ),
    },
  ),
  upLevelBox: column(
    { gap: 16 },
    {
      costBox: view(() => CostList),
      bottomBox: row(
        { w: WIDTH, h: 80, gap: 16, live: true },
        {
          takeOffBtn: button('卸下', { w: 144 }),
          upBtn: button('推演', { main: true }),
          upstageBtn: button('升阶', { w: 144 }, { upstageRedImg: redDot({ x: 62, y: 32 }) }),
        },
      ),
    },
  ),
});
