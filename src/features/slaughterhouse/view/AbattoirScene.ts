import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { UNRANKED } from '#features/ranking/ranked';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { AbattoirValueConfigLO as Value } from '#tables/slaughterhouse/AbattoirValueConfigLO';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { AbattoirModule } from '../AbattoirModule';
import { AbattoirMsg } from '../AbattoirMsg';
import { AbattoirNetCmd } from '../AbattoirNetCmd';
import { ladderOf } from '../places';
import { AbattoirAchievementWin } from './AbattoirAchievementWin';
import { AbattoirLogWin } from './AbattoirLogWin';
import { AbattoirSceneH } from './AbattoirScene.h';

const { CHANGE_SEASON, GET_OPPONENT_INFO, BATTLE_END, GET_PHASE_REWARD } = AbattoirMsg;
const SCROLL_MS = 500;

/** The ladder of the slaughterhouse: its best three, those around the player, and what the next place earns. */
@component('AbattoirScene')
export class AbattoirScene extends AbattoirSceneH {
  /** The player stands on the ladder, and was brought into sight when they came. */
  private isOwnShown = false;

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
    this.titleView.setData(UiId.ABATTOIR);
    for (const place of [this.topOne, this.topTwo, this.topThree]) place.showsRealm = true;
  }

  override regView(): void {
    this.regViewFun(AbattoirModule.ins, [CHANGE_SEASON, GET_OPPONENT_INFO, BATTLE_END], this.showLadder);
    this.regViewFun(
      AbattoirModule.ins,
      [CHANGE_SEASON, GET_OPPONENT_INFO, BATTLE_END, GET_PHASE_REWARD],
      this.showSeason,
    );
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGURE_CHANGE, this.showFigure);
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, this.showFight);
    followPlaces(this, () => AbattoirModule.ins.askPlaces());
  }

  override onShow(): void {
    this.addClick(this.rankBtn, () => RankingWin.openUI(RankingMgr.ins.getRankData(RankType.ABATTOIR)));
    this.addClick(this.rankRewardBtn, () => CommonRankRewardWin.openUI([RankType.ABATTOIR]));
    this.addClick(this.lineupBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_MAIN_DEPLOY));
    this.addClick(this.logBtn, () => AbattoirLogWin.openUI());
    this.addClick(this.storeBtn, () => MainUIMgr.ins.openFun(UiId.MALL_ENTER, Value.MALL_ID));
    this.addClick(this.rewardBtn, claimStage);
    this.addClick(this.refreshBtn, refresh);
    this.addClick(this.closeBtn, this.closeSelf);
    this.attemptsLine.showStamina(AbattoirModule.ins.staminaCode);
    BattleRoomMgr.ins.show(BattleType.ABATTOIR.name);
    GuideMgr.ins.submitTaskOf('AbattoirGuide');
    GuideMgr.ins.submitTaskOf('AbattoirMainEnterGuide');
    AbattoirModule.ins.fetch();
    this.isOwnShown = false;
    this.ladderList.scrollTo(0);
    this.showSeason();
    this.showFigure();
  }

  private showSeason(): void {
    const { curRank, targetRank, stages, refreshCount, skipChoice } = AbattoirModule.ins;
    const isDue = stages.due.length > 0;
    this.timeTF.set(AbattoirModule.ins.getEndTime());
    this.curRankTF.text = `当前排名：${curRank || UNRANKED}`;
    this.targetTF.text = targetRank ? `冲入前${targetRank}名可得厚礼` : '本赛季的名次礼已全部达成';
    this.rewardBtn.text = isDue ? '领取' : '成就';
    this.refreshCost.setCost(Value.REFRESH_COST);
    this.limitTF.text = `今日 ${refreshCount}/${Value.REFRESH_LIMIT}`;
    this.skipBox.show(skipChoice);
    this.showBest();
  }

  private showBest(): void {
    const data = RankingMgr.ins.getRankData(RankType.ABATTOIR);
    if (!data) return;
    const best = data.getTopThree();
    for (const [index, place] of [this.topOne, this.topTwo, this.topThree].entries()) {
      place.setData(best[index], data);
      place.setRank(index + 1);
    }
  }

  /** The player may stand on the ladder and among the best three. */
  private showFight(): void {
    this.showLadder();
    this.showBest();
  }

  private showFigure(): void {
    this.uiRole.standAs({ URL: PlayerModule.ins.getPlayerModelURL() ?? '' });
    this.showLadder();
  }

  private showLadder(): void {
    const { opponentInfos, curRank } = AbattoirModule.ins;
    const { id, role: roleId, fight: score, ...vo } = PlayerModule.ins.vo;
    const playerInfo = { ...vo, id, roleId, score, boundary: BoundaryModule.ins.current };
    const places = ladderOf(opponentInfos, { rank: curRank, id, playerInfo });
    this.ladderList.array = places;
    // After a reconnection nothing is known yet.
    if (places.length === 0) return;
    const own = places.findIndex(({ side }) => side === 'own');
    // The one who can be challenged next stands above the player.
    if (own > 0 && !this.isOwnShown) this.ladderList.tweenTo(own - 1, SCROLL_MS);
    // A new season begins without a place.
    if (own < 0 && this.isOwnShown) this.ladderList.scrollTo(0);
    this.isOwnShown = own >= 0;
  }
}

function claimStage(): void {
  const [next] = AbattoirModule.ins.stages.dueIds.slice(-1);
  if (next === undefined) AbattoirAchievementWin.openUI();
  else AbattoirNetCmd.ins.drawStageReward(next);
}

function refresh(): void {
  if (AbattoirModule.ins.refreshCount >= Value.REFRESH_LIMIT) App.tips.toast('刷新次数达到上限');
  else if (Value.REFRESH_COST?.isEnough(true)) AbattoirNetCmd.ins.refreshOpponent();
}
