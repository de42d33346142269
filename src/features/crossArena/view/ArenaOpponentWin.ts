import { component } from '#engine/scene/ClassRegistry';
import { MallHelper } from '#features/mall/MallHelper';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { CrossArenaGlobalSettingLO as Setting } from '#tables/arena/CrossArenaGlobalSettingLO';
import { itemInSight } from '#ui/list/itemInSight';
import { ArenaMsg } from '../ArenaMsg';
import { ArenaNetCmd } from '../ArenaNetCmd';
import { CrossArenaModule } from '../CrossArenaModule';
import type { ArenaMirror } from '../records';
import { ArenaMirrorItem, exactFight } from './ArenaMirrorItem';
import { ArenaOpponentWinH } from './ArenaOpponentWin.h';
import { ArenaRecordWin } from './ArenaRecordWin';

const SHOWN = 5;

/** The weakest first; of the equally strong, who has the lower score. */
const byStrength = (a: ArenaMirror, b: ArenaMirror) => a.fight - b.fight || (a.score ?? 0) - (b.score ?? 0);

/** The opponents whom the player may attack, and what the attacks of the season have earned. */
@component('ArenaOpponentWin')
export class ArenaOpponentWin extends ArenaOpponentWinH {
  override regView(): void {
    const model = CrossArenaModule.ins;
    this.regViewFun(
      model,
      [ArenaMsg.GET_CROSSARENA_INFO, ArenaMsg.FRESH_MIRROR_ENENY, ArenaMsg.ATTACK_MIRROR_ENENY],
      this.showOpponents,
    );
    this.regViewFun(
      model,
      [ArenaMsg.GET_CROSSARENA_INFO, ArenaMsg.ATTACK_MIRROR_ENENY, ArenaMsg.GET_ACHIEVE_REWARD],
      this.showAchievements,
    );
    this.regViewFun(model, ArenaMsg.LOG_CHANGE, this.showNews);
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, this.showAchievements);
  }

  override onShow(): void {
    this.addClick(this.reportBtn, () => ArenaRecordWin.openUI());
    this.addClick(this.refreshBtn, () => {
      if (Setting.BUY_REFRESH_TIME_COST?.isEnough(true)) ArenaNetCmd.ins.refershMirror();
    });
    this.attemptsLine.showStamina(
      Number(Setting.ATTACK_POINT_COST?.code),
      () => void MallHelper.ins.buyById(Setting.COST_BUY_GOODS_ID),
    );
    this.showOpponents();
    this.showAchievements();
    this.showNews();
  }

  getPlayerBattleBtn() {
    return itemInSight(this.playerList, 0)?.getComponent(ArenaMirrorItem)?.attackBtn;
  }

  getCloseBtn() {
    return this.closeBtn;
  }

  private showOpponents(): void {
    this.playerList.array = CrossArenaModule.ins.mirrorPlayerVos.slice(0, SHOWN).sort(byStrength);
    this.refreshCost.setCost(Setting.BUY_REFRESH_TIME_COST);
    this.skipBox.show(CrossArenaModule.ins.skipChoice);
    GuideTriggerMgr.ins.upDis();
    GuideMgr.ins.delayUpDis();
  }

  private showAchievements(): void {
    const model = CrossArenaModule.ins;
    const { achievements, attackTimes, realScore } = model;
    this.fightTF.text = `我的战力 ${exactFight(PlayerModule.ins.fight)}`;
    this.scoreTF.text = `积分 ${realScore}`;
    this.countTF.text = `当前进度 ${attackTimes}`;
    this.achieveBar.show(
      attackTimes,
      model.getAchieveRewardLos().map((row) => ({
        threshold: row.id,
        prize: row.prize && {
          reward: row.prize,
          state: achievements.stateOf(row),
          onClaim: () => ArenaNetCmd.ins.drawAchieveReward([row.id]),
        },
      })),
    );
  }

  private showNews(): void {
    this.logRedPointImg.visible = CrossArenaModule.ins.checkNewlogRed();
  }
}
