import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankingMsg } from '#features/ranking/RankingMsg';
import { RankType } from '#features/ranking/RankType';
import { BoardPager } from '#features/ranking/view/BoardPager';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { RankingItem } from '#features/ranking/view/RankingItem';
import { RankSelfBar } from '#features/ranking/view/RankSelfBar';
import { RankTopItem } from '#features/ranking/view/RankTopItem';
import { BOARD_OPTIONS, rankBoard } from '#features/ranking/view/rankBoard';
import { App } from '#framework/App';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { GroupArenaValueConfigLO as Value } from '#tables/groupArena/GroupArenaValueConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, label, title } from '#ui/layout/pieces';
import { GroupArenaModule } from '../GroupArenaModule';
import { GroupArenaMsg } from '../GroupArenaMsg';
import { GroupArenaNetCmd } from '../GroupArenaNetCmd';

const GroupArenaSupremeWinH = bind(CBaseWin, {
  titleTF: title(''),
  conditionTF: label('', { size: TypeSize.small, color: Look.fadedInk }),
  boardBox: column(
    { ...BOARD_OPTIONS, h: 816 },
    rankBoard(
      () => RankTopItem,
      () => RankingItem,
      () => RankSelfBar,
    ),
  ),
  worshipBtn: button(
    '膜拜',
    { main: true, w: 240 },
    { redPoint: redPoint(RedPointId.GROUP_ARENA_WORSHIP_RED, { wright: -4, wtop: -8 }) },
  ),
});

/** The best of the highest level, whose first can be worshipped once a week. */
@component('GroupArenaSupremeWin')
export class GroupArenaSupremeWin extends GroupArenaSupremeWinH {
  declare private pager: BoardPager;

  override onInit(): void {
    this.pager = new BoardPager(this, 1);
    for (const place of [this.topOne, this.topTwo, this.topThree]) place.showsRealm = true;
  }

  override regView(): void {
    this.regViewFun(GroupArenaModule.ins, [GroupArenaMsg.INFO, GroupArenaMsg.COUNTS], this.showWorship);
    this.regViewFun(RankingModule.ins, RankingMsg.UPDATE_RANKING_LIST, this.showWorship);
    followPlaces(this, () => void this.pager.again());
  }

  override onShow(): void {
    this.addClick(this.worshipBtn, () => {
      if (GroupArenaModule.ins.bestPlayer) GroupArenaNetCmd.ins.worship();
      else App.tips.toast('暂不可以膜拜');
    });
    this.titleTF.text = Value.SENIOR_RANK_NAME;
    this.conditionTF.text = Value.SENIOR_RANK_DESC;
    this.pager.show(RankingMgr.ins.getRankData(RankType.GROUP_ARENA_SUPREME));
    this.showWorship();
  }

  override onHide(): void {
    this.pager.stop();
  }

  private showWorship(): void {
    const { bestPlayer, worshipsLeft } = GroupArenaModule.ins;
    this.worshipBtn.visible = !!bestPlayer;
    this.worshipBtn.gray = worshipsLeft === 0;
    this.worshipBtn.text = worshipsLeft > 0 ? '膜拜' : '已膜拜';
  }
}
