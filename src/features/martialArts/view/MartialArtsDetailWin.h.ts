import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, label, repeat, scroll, title, view } from '#ui/layout/pieces';
import { cardSheet, SHEET_SIZE, STAGE_GOLD } from './cell/cardSheet';
import { MartialArtsUpgradAttrItem } from './cell/MartialArtsUpgradAttrItem';
import { MartialArtsUpgradSkillItem } from './cell/MartialArtsUpgradSkillItem';

const WIDTH = 560;
const text = { w: 528, wrap: true, align: 'left' } as const;
const heading = (words: string) => title(words, { w: 528, size: 28, color: Look.cinnabar, align: 'left' });

export const MartialArtsDetailWinH = bind(CBaseWin, {
  titleTF: title('功法详情'),
  sheetBox: box(
    { w: WIDTH, h: SHEET_SIZE.h },
    {
      ...cardSheet(WIDTH),
      limitTF: label('此为满级满星时的预览', {
        x: 12,
        y: -136,
        size: TypeSize.small,
        color: STAGE_GOLD,
        align: 'left',
      }),
      featureItem: view(() => MartialArtsUpgradSkillItem, { x: 220, y: 0 }),
    },
  ),
  attrGround: backed(
    box(
      { w: WIDTH, h: 112 },
      {
        attrBox: repeat(() => MartialArtsUpgradAttrItem, {
          flow: 'grid',
          x: 0,
          y: 0,
          w: 512,
          h: 80,
          columns: 2,
          gap: 0,
        }),
      },
    ),
    LookPicture.card,
  ),
  panel: scroll(
    { h: 280, gap: 8 },
    {
      skillTitleTF: heading('功法技能'),
      skillTF: label('', text),
      descTitleTF: heading('江湖传闻'),
      descTF: label('', { ...text, color: Look.fadedInk }),
    },
  ),
});
