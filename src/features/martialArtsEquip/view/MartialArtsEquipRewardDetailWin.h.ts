import { AttrLine } from '#model/cell/AttrLine';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, label, repeat, scroll, view } from '#ui/layout/pieces';
import { pieceHead } from './pieceHead';

export const MartialArtsEquipRewardDetailWinH = bind(
  CBaseWin,
  {
    headBox: pieceHead(480, { baseItem: view(() => RewardCell) }),
    equipPanel: scroll({ w: 480, h: 120, gap: 8 }, { baseAttrBox: repeat(() => AttrLine, { w: 480, gap: 4 }) }),
    suitBox: box({ w: 480, h: 0 }),
    descTF: label('', { w: 448, wrap: true, color: Look.fadedInk }),
  },
  { frame: 'card', w: 544, gap: 16, pad: 24 },
);
