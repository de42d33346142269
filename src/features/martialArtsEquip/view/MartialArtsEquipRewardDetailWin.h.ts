import { AttrLine } from '#model/cell/AttrLine';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, column, image, label, repeat, row, scroll, title, view } from '#ui/layout/pieces';

export const MartialArtsEquipRewardDetailWinH = bind(
  CBaseWin,
  {
    headBox: row(
      { gap: 24, w: 480, pad: [16, 24, 16, 24] },
      {
        qualityImg: image('', { x: 0, y: 0, w: 480, h: 142, alpha: 0.4, stretch: true }),
        baseItem: view(() => RewardCell),
        nameBox: column(
          { grow: true, align: 'start', gap: 8 },
          {
            nameRow: row(
              { gap: 4 },
              {
                name1TF: title('', { color: Look.ink, size: 44 }),
                name2TF: title('', { color: Look.ink, size: TypeSize.title }),
              },
            ),
            typeTF: label(),
          },
        ),
      },
    ),
    equipPanel: scroll({ w: 480, h: 120, gap: 8 }, { baseAttrBox: repeat(() => AttrLine, { w: 480, gap: 4 }) }),
    suitBox: box({ w: 480, h: 0 }),
    descTF: label('', { w: 448, wrap: true, color: Look.fadedInk }),
  },
  { frame: 'card', w: 544, gap: 16, pad: 24 },
);
