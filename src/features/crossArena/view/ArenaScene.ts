import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { MallScene } from '#features/mall/view/MallScene';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { GameplayListScene } from '#main/hubs/GameplayListScene';
import { CrossArenaGlobalSettingLO } from '#tables/arena/CrossArenaGlobalSettingLO';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { ArenaMsg } from '../ArenaMsg';
import { CrossArenaModule } from '../CrossArenaModule';
import { ArenaOpponentWin } from './ArenaOpponentWin';
import { ArenaSceneH } from './ArenaScene.h';

/** The season of the cross arena: its best, its ranking, and the way to the opponents. */
@component('ArenaScene')
export class ArenaScene extends ArenaSceneH {
  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
  }

  override regView(): void {
    this.regViewFun(
      CrossArenaModule.ins,
      [ArenaMsg.GET_CROSSARENA_INFO, ArenaMsg.ATTACK_MIRROR_ENENY],
      this.followSeason,
    );
  }

  override onShow(): void {
    this.addClick(this.attackBtn, () => ArenaOpponentWin.openUI());
    this.addClick(this.storeBtn, this.openStore);
    this.addClick(this.rankingRewardBtn, () => CommonRankRewardWin.openUI([RankType.CROSS_ARENA]));
    this.addClick(this.fundBtn, () => MainUIMgr.ins.openFun(UiId.FUND, UiId.FUND_ARENA));
    this.addClick(this.closeBtn, this.closeSelf);
    BattleRoomMgr.ins.show(BattleType.CROSS_ARENA.name);
    CrossArenaModule.ins.checkSeason();
    this.showSeason();
    this.rankView.onUpdate(RankingMgr.ins.getRankData(RankType.CROSS_ARENA));
  }

  getOpenBattleWinBtn() {
    return this.attackBtn;
  }

  getCloseBtn() {
    return this.closeBtn;
  }

  private showSeason(): void {
    this.timeTF.set(CrossArenaModule.ins.getEndTime());
    this.fundBtn.visible = MainUIMgr.ins.checkFun(UiId.FUND_ARENA);
  }

  private followSeason(): void {
    this.showSeason();
    this.rankView.follow(RankingMgr.ins.getRankData(RankType.CROSS_ARENA));
  }

  private openStore(): void {
    MallScene.openUI(CrossArenaGlobalSettingLO.ARENA_MALL_ID);
    this.closeSelf();
    GameplayListScene.closeUI();
  }
}
