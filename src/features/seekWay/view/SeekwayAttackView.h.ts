import { SkipBox } from '#battle/view/room/SkipBox';
import { AttemptsLine } from '#features/mall/view/AttemptsLine';
import { CostItemComp } from '#model/cell/CostItemComp';
import { milestoneBar } from '#model/claim/pieces';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, button, column, label, repeat, row, scroll, view } from '#ui/layout/pieces';
import { SeekwayOpponentItem } from './SeekwayOpponentItem';

/** From the bottom up: the player's score on paper, what an attack takes, and the opponents before the backdrop. */
export const SeekwayAttackViewH = bind(CBaseView, {
  opponentBox: repeat(() => SeekwayOpponentItem, {
    flow: 'row',
    gap: 12,
    wcenterX: 0,
    wbottom: 392,
    w: 688,
    h: 472,
  }),
  emptyTF: label('对手还在路上，换一批试试', { ...ON_PICTURE, wcenterX: 0, wbottom: 600, size: TypeSize.large }),
  stateBox: row(
    { wcenterX: 0, wbottom: 308, w: 688, h: 80, gap: 8 },
    {
      attemptsLine: view(() => AttemptsLine, { w: 280 }),
      refreshBtn: button('换一批', { w: 152, h: 72 }),
      priceBox: backed(
        column(
          { w: 152, h: 48, justify: 'center', live: true },
          { freeTF: label('免费刷新', { size: TypeSize.small }), costItem: view(() => CostItemComp) },
        ),
        LookPicture.price,
      ),
    },
  ),
  sheetBox: backed(
    column(
      { wcenterX: 0, wbottom: 0, w: 688, h: 304, gap: 8, pad: [32, 32, 24, 32] },
      {
        ownBox: row(
          { w: 624, h: 80, gap: 16, justify: 'start' },
          {
            head: view(() => PlayerHead, { scale: 0.7 }),
            ownTextBox: column(
              { w: 328, gap: 0, align: 'start' },
              {
                nameTF: label('', { w: 320, align: 'left' }),
                scoreTF: label('', { w: 320, align: 'left', color: Look.cinnabar }),
              },
            ),
            skipBox: view(() => SkipBox),
          },
        ),
        rewardPanel: scroll({ horizontal: true, w: 624, h: 152 }, { rewardBar: milestoneBar({ w: 624, fill: false }) }),
      },
    ),
    LookPicture.window,
  ),
});
