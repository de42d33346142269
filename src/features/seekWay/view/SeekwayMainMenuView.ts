import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { medalButton } from '#ui/layout/pieces';
import { SeekwayBetRecordWin } from '../kingBattle/SeekwayBetRecordWin';
import { openRankings } from '../rankings/openRankings';
import { SeekWayModule } from '../SeekWayModule';
import { SeekWayStage } from '../SeekWayStage';
import { SeekwayPreviousSeasonWin } from './SeekwayPreviousSeasonWin';
import { SeekwayRecordWin } from './SeekwayRecordWin';
import { SeekwayRewardWin } from './SeekwayRewardWin';

const SeekwayMainMenuViewH = bind(
  CBaseView,
  {
    rewardBtn: medalButton('奖励', { emblem: 'bronze-cup' }, { rewardRed: redPoint(RedPointId.SEEK_REWARD_RED) }),
    rankBtn: medalButton('榜单', { emblem: 'podium-winner' }),
    guessBtn: medalButton('竞猜', { emblem: 'coins' }, { guessRed: redPoint(RedPointId.KING_BATTLE_GUESS) }),
    recordBtn: medalButton('战报', { emblem: 'scroll-unfurled' }),
    shopBtn: medalButton('商店', { emblem: 'shop' }),
    backBtn: medalButton('往届', { emblem: 'hair-crown' }),
  },
  { flow: 'row', w: 600, h: 120, gap: 12 },
);

/** What can be looked at in every stage of a season. */
@component('SeekwayMainMenuView')
export class SeekwayMainMenuView extends SeekwayMainMenuViewH {
  override onShow(): void {
    this.addClick(this.rewardBtn, () => SeekwayRewardWin.openUI());
    this.addClick(this.rankBtn, () => openRankings());
    this.addClick(this.guessBtn, () => {
      const { stage } = SeekWayModule.ins;
      const hasBets = stage === SeekWayStage.KING_BATTLE_SEMI || stage === SeekWayStage.KING_BATTLE_WORSHIP;
      if (hasBets) SeekwayBetRecordWin.openUI();
      else App.tips.toast('进入巅峰阶段开启竞猜');
    });
    this.addClick(this.recordBtn, () => SeekwayRecordWin.openUI());
    this.addClick(this.shopBtn, () => MainUIMgr.ins.openFun(UiId.MALL_ENTER, UiId.MALL_Seekway));
    this.addClick(this.backBtn, () => {
      if (SeekWayModule.ins.season > 1) SeekwayPreviousSeasonWin.openUI();
      else App.tips.toast('暂无往届');
    });
  }
}
