import { SkipBox } from '#battle/view/room/SkipBox';
import { AttemptsLine } from '#features/mall/view/AttemptsLine';
import { CostItemComp } from '#model/cell/CostItemComp';
import { milestoneBar } from '#model/claim/pieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, closeButton, column, label, list, redDot, row, title, view } from '#ui/layout/pieces';
import { ArenaMirrorItem } from './ArenaMirrorItem';

export const ArenaOpponentWinH = bind(CBaseWin, {
  titleTF: title('挑选对手'),
  closeBtn: closeButton(),
  ownBox: row(
    { gap: 24, live: true },
    {
      fightTF: label('', { color: Look.cinnabar }),
      scoreTF: label('', { color: Look.jade }),
      countTF: label('', { color: Look.fadedInk }),
    },
  ),
  achieveBar: milestoneBar(),
  playerList: list(() => ArenaMirrorItem, { h: 600, gap: 8, empty: '对手还在路上，换一批试试' }),
  stateBox: row({ gap: 16 }, { attemptsLine: view(() => AttemptsLine, { w: 320 }), skipBox: view(() => SkipBox) }),
  buttonBox: row(
    { gap: 24, align: 'start' },
    {
      reportBtn: button('战报', {}, { logRedPointImg: redDot({ wright: -8, wtop: -8 }) }),
      refreshBox: column({ gap: 4 }, { refreshBtn: button('换一批'), refreshCost: view(() => CostItemComp) }),
    },
  ),
});
