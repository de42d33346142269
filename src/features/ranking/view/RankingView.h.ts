import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, redDot, tabs } from '#ui/layout/pieces';
import { RankingItem } from './RankingItem';
import { RankSelfBar } from './RankSelfBar';
import { RankTopItem } from './RankTopItem';
import { BOARD_OPTIONS, rankBoard } from './rankBoard';

/** Below the paper, where the tabs of other windows hang. */
const FOOT = { wcenterX: 0, wbottom: -120, visible: false };

/** The most that one tab takes, and all of them. */
export const TAB_WIDTH = 208;
export const TABS_WIDTH = 560;

export const RankingViewH = bind(
  CBaseView,
  {
    ...rankBoard(
      () => RankTopItem,
      () => RankingItem,
      () => RankSelfBar,
    ),
    tabList: tabs([], { ...FOOT, w: TABS_WIDTH, fill: false }),
    achBtn: button(
      '',
      { ...FOOT, w: 280, main: true },
      {
        achTF: label('', { x: 0, y: 0, size: TypeSize.large, color: Look.paper }),
        redImg: redDot({ wright: 0, wtop: -4 }),
      },
    ),
  },
  BOARD_OPTIONS,
);
