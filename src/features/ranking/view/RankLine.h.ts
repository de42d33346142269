import { CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';

/** Where the columns stand; the headings use the same. */
export const RankColumn = { rank: -224, name: -80, value: 256 } as const;

export const RankLineH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.card, { x: 0, y: 0, w: 560, h: 104, stretch: true }),
    rankTF: label('', { x: RankColumn.rank, y: 0, w: 88, h: 64, size: TypeSize.title }),
    avatar: view(() => PlayerHead, { x: -132, y: 0, scale: 0.76 }),
    flagView: view(() => CorpsFlagBaseCell, { x: -132, y: 0, scale: 0.7 }),
    nameTF: label('', { x: RankColumn.name, y: 18, w: 200, align: 'left' }),
    areaTF: label('', {
      x: RankColumn.name,
      y: -20,
      w: 200,
      align: 'left',
      size: TypeSize.small,
      color: Look.fadedInk,
    }),
    boundaryImg: image('', { x: RankColumn.name, y: -20, anchorX: 0, scale: 0.56 }),
    valueTF: label('', { x: RankColumn.value, y: 0, w: 128, align: 'right', size: TypeSize.large, color: Look.jade }),
  },
  { w: 560, h: 104 },
);
