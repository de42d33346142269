import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { MallHelper } from '#features/mall/MallHelper';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankingMsg } from '#features/ranking/RankingMsg';
import { RankType } from '#features/ranking/RankType';
import { UNRANKED } from '#features/ranking/ranked';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { ClaimState } from '#model/claim/ClaimState';
import { followOwned } from '#model/followOwned';
import { ChestTips } from '#model/tips/detail/ChestTips';
import { GroupArenaValueConfigLO as Value } from '#tables/groupArena/GroupArenaValueConfigLO';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { GroupArenaModule } from '../GroupArenaModule';
import { GroupArenaMsg } from '../GroupArenaMsg';
import { GroupArenaNetCmd } from '../GroupArenaNetCmd';
import { stateOf } from '../GroupArenaState';
import { GroupArenaLevelWin } from './GroupArenaLevelWin';
import { GroupArenaRankWin } from './GroupArenaRankWin';
import { GroupArenaRecordWin } from './GroupArenaRecordWin';
import { GroupArenaSceneH } from './GroupArenaScene.h';
import { GroupArenaSupremeWin } from './GroupArenaSupremeWin';

const { INFO, COUNTS, OPPONENTS, SCORE } = GroupArenaMsg;

/** The player's season in the league: what it does now, three opponents, and the week's boxes. */
@component('GroupArenaScene')
export class GroupArenaScene extends GroupArenaSceneH {
  /** True once the boxes were scrolled to the next one. From then on they stay where the player leaves them. */
  private hasScrolled = false;

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
    this.seniorBtn.text = Value.SENIOR_RANK_NAME;
  }

  override regView(): void {
    this.regViewFun(GroupArenaModule.ins, [INFO, OPPONENTS], this.showSeason);
    this.regViewFun(GroupArenaModule.ins, [INFO, COUNTS, SCORE], this.showCounts);
    this.regViewFun(RankingModule.ins, RankingMsg.UPDATE_RANKING_LIST, this.showRank);
    followOwned(this, this.showCounts);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, this.closeSelf);
    this.addClick(this.rankBtn, () => GroupArenaRankWin.openUI());
    this.addClick(this.seniorBtn, () => GroupArenaSupremeWin.openUI());
    this.addClick(this.logBtn, () =>
      GroupArenaNetCmd.ins.getRecords(ifStillHere((records) => GroupArenaRecordWin.openUI(records))),
    );
    this.addClick(this.rewardBtn, () => CommonRankRewardWin.openUI([RankType.GROUP_ARENA]));
    this.addClick(this.describeBtn, () => GroupArenaLevelWin.openUI());
    this.addClick(this.refreshBtn, () => GroupArenaNetCmd.ins.matchOpponents());
    BattleRoomMgr.ins.show(BattleType.GROUP_ARENA.name);
    if (!GroupArenaModule.ins.hasInfo) GroupArenaNetCmd.ins.getInfo();
    this.hasScrolled = false;
    this.showSeason();
    this.showCounts();
  }

  private showSeason(): void {
    const { season, level, opponents } = GroupArenaModule.ins;
    const state = stateOf(season);
    const shown = season?.state === 'ARENA' ? opponents : [];
    const endTime = GroupArenaModule.ins.getEndTime();
    this.levelItem.setLevel(level);
    this.timeTF.setTemplate(`${state?.countdown ?? ''}$1`);
    this.timeTF.set(endTime);
    this.nextTF.set(season?.state === 'STOP' ? endTime : 0);
    this.playerBox.show(shown, (card, opponent) => card.show(opponent));
    this.noticeBox.visible = !!state && shown.length === 0;
    this.emptyTF.text = state?.notice ?? '';
  }

  private showCounts(): void {
    const { freeTimes, skipChoice, challengeTimes, challengesLeft } = GroupArenaModule.ins;
    const buy = GoodsSettingLO.has(Value.BUY_ITEMS_ID)
      ? () => void MallHelper.ins.buyById(Value.BUY_ITEMS_ID)
      : undefined;
    this.attemptsLine.show({ left: challengesLeft, caption: '征战次数:', buy });
    this.refreshTF.visible = freeTimes > 0;
    this.refreshTF.text = `刷新次数:${freeTimes}/${Value.FREE_REFRESH}`;
    this.costItem.setTimes(freeTimes > 0 ? undefined : Value.REFRESH_COSTS);
    this.skipBox.show(skipChoice);
    this.descTF.text = `每周宝箱(挑战${challengeTimes}次)`;
    this.showRank();
    this.showBoxes();
  }

  private showRank(): void {
    const { rank, integral } = GroupArenaModule.ins;
    this.rankTF.text = `我的排名:${rank || UNRANKED}　积分:${integral}`;
  }

  private showBoxes(): void {
    const { boxes, hasInfo } = GroupArenaModule.ins;
    const { rows, states } = boxes;
    this.boxBar.show(
      boxes.value,
      rows.map((row, place) => ({
        threshold: row.challenges,
        prize: {
          reward: `normal_chest_${Math.min(5, place + 1)}`,
          state: boxes.stateOf(row),
          onClaim: () => GroupArenaNetCmd.ins.drawTaskReward(row.id),
          onPreview: () => {
            const chest = this.boxBar.markerAt(place) ?? this.boxBar;
            void TipsMgr.show(chest, ChestTips, { name: `每周挑战${row.challenges}次`, rewardList: row.rewards });
          },
        },
      })),
    );
    if (this.hasScrolled || !hasInfo) return;
    this.hasScrolled = true;
    const all = [...states.values()];
    const due = all.indexOf(ClaimState.CLAIMABLE);
    const first = due < 0 ? all.lastIndexOf(ClaimState.CLAIMED) : due;
    this.boxPanel.scrollToPercentHorizontal(Math.max(0, first) / rows.length);
  }
}
