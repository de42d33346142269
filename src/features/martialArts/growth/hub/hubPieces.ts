import { RewardCell } from '#model/cell/RewardCell';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, column, image, label, list, view } from '#ui/layout/pieces';
import { CELL_SIZE } from '../../view/cell/cardFace';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';
import { MartialArtsTypeBar } from '../../view/MartialArtsTypeBar';
import { MartialArtsCultivateItem } from './MartialArtsCultivateItem';

export const HUB_TAB = { w: 640, h: 976, gap: 8 } as const;

/** The selected card, or the place for one. */
export const cardSlot = (hint: string) =>
  box(CELL_SIZE, {
    emptyImg: backed(
      box(
        { x: 0, y: 0, ...CELL_SIZE },
        { emptyTF: label(hint, { x: 0, y: 0, w: 104, wrap: true, color: Look.fadedInk }) },
      ),
      LookPicture.field,
    ),
    baseItem: view(() => MartialArtsBaseCell, { x: 0, y: 0 }),
  });

/** What the player would get. */
export const rewardPreview = (caption: string) =>
  backed(
    column(
      { w: 472, h: CELL_SIZE.h, gap: 4, pad: 24 },
      {
        captionTF: label(caption, { color: Look.fadedInk }),
        rewList: list(() => RewardCell, { horizontal: true, grow: false, gap: 12, pad: 8, h: 126 }),
        hintTF: label('在下方点选功法', { over: true, color: Look.fadedInk }),
      },
    ),
    LookPicture.card,
  );

export const cardChooser = () => ({
  lineImg: image('divider', { w: 624, h: 16, stretch: true }),
  cardList: list(() => MartialArtsCultivateItem, { grid: true, empty: '没有这类功法' }),
  typeBar: view(() => MartialArtsTypeBar),
  // Below it is the button that decomposes without a question.
  distanceBox: box({ w: 1, h: 8 }),
});
