import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { CorpsMatchFortressConfigLO } from '#tables/guildWar/CorpsMatchFortressConfigLO';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { CorpsMatchFortressVo } from '../CorpsMatchFortressVo';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { CorpsMatchMsg } from '../CorpsMatchMsg';
import { CorpsMatchNetCmd } from '../CorpsMatchNetCmd';
import { CorpsMatchRewardWin } from '../view/CorpsMatchRewardWin';
import { openWarRanking } from '../view/openWarRanking';
import { bonusLine, type WarBonus, warGuildName } from '../warTexts';
import { BonusTips } from './BonusTips';
import { CorpsMatchFortressSceneH } from './CorpsMatchFortressScene.h';
import { CorpsMatchReportWin } from './CorpsMatchReportWin';
import { CorpsMatchSetDefendWin } from './CorpsMatchSetDefendWin';
import { CorpsMatchStrongholdDetailWin } from './CorpsMatchStrongholdDetailWin';
import { closeWithRound } from './closeWithRound';
import { WAR_LAND } from './warLand';

const model = () => CorpsMatchModule.ins;

/** The land has seven places, in the order of the table. */
function placeOf({ fortressId }: CorpsMatchFortressVo) {
  const index = CorpsMatchFortressConfigLO.getAll().findIndex(({ id }) => id === fortressId);
  return WAR_LAND.strongholds[index + 1];
}

/** The fortresses of either guild, where a round of the war is fought. */
@component('CorpsMatchFortressScene')
export class CorpsMatchFortressScene extends CorpsMatchFortressSceneH {
  private isOwn = true;

  static override openUI(isOwn = true): void {
    App.tips.mapOpen();
    super.openUI(isOwn);
  }

  override regView(): void {
    closeWithRound(this);
    this.regViewFun(model(), Object.values(CorpsMatchMsg), this.draw);
    this.regViewFun(model(), CorpsMatchMsg.CORPS_MATCH_MODULE_UPDATE, this.askForMissing);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, this.closeSelf);
    this.addClick(this.strongholdBtn, this.turn);
    this.addClick(this.buffBtn, () =>
      TipsMgr.show(this.buffBtn, BonusTips, this.bonusName, this.bonuses.map(bonusLine).join('<br/>')),
    );
    this.addClick(this.attackBtn, () => CorpsMatchStrongholdDetailWin.openUI());
    this.addClick(this.oneKeyDefendBtn, () => CorpsMatchSetDefendWin.openUI());
    this.addClick(this.reportBtn, () =>
      CorpsMatchNetCmd.ins.viewRecord(ifStillHere((lines) => CorpsMatchReportWin.openUI(lines))),
    );
    this.addClick(this.rankBtn, openWarRanking);
    this.addClick(this.rewardBtn, () => CorpsMatchRewardWin.openUI());
    this.gatherView.setKind(UiId.CORPS_MATCH);
    this.ask();
  }

  override onRefresh(isOwn = true): void {
    App.tips.mapClose();
    this.isOwn = isOwn;
    this.draw();
  }

  private ask(): void {
    CorpsMatchNetCmd.ins.getMatchInfo();
    for (const isOwn of [true, false]) CorpsMatchNetCmd.ins.getOpponentInfo(isOwn);
  }

  /** After new login data both sides are unknown until the dates of the round have come. */
  private askForMissing(): void {
    for (const isOwn of [true, false]) {
      if (!model().sideOf(isOwn).isKnown) CorpsMatchNetCmd.ins.getOpponentInfo(isOwn);
    }
  }

  private draw(): void {
    const { calendar, pairing, own, enemy, restChallengeTimes, hasFreePlace, achieveTotalRed } = model();
    const { isOwn } = this;
    const { fortresses } = model().sideOf(isOwn);
    this.fortressBox.show(fortresses.filter(placeOf), (item, fortress) => {
      const { x = 0, y = 0 } = placeOf(fortress) ?? {};
      item.pos(x, y + 60);
      item.show(fortress, isOwn);
    });
    const { owner, opponent } = pairing ?? {};
    this.owerNameTF.text = owner ? `${owner.name}(${own.strength})` : '';
    this.owerStarTF.text = `${owner?.star ?? 0}`;
    this.opponentNameTF.text = opponent ? `${warGuildName(opponent.corpsId, opponent.name)}(${enemy.strength})` : '';
    this.opponentStarTF.text = `${opponent?.star ?? 0}`;
    this.timeTF.setTemplate(calendar.activityState === 'attack' ? '$1后挑战时间结束' : `$1${calendar.endLabel}`);
    this.timeTF.set(calendar.activityStateTime);
    this.restTF.text = calendar.activityState === 'attack' ? `剩余进攻次数：${restChallengeTimes}` : '';
    this.strongholdBtn.text = isOwn ? '查看敌方' : '查看我方';
    this.oneKeyDefendBtn.visible = calendar.activityState === 'command' && model().checkHasPermissions();
    this.defendRed.visible = hasFreePlace;
    this.rewardRed.visible = achieveTotalRed;
    this.buffBtn.text = this.bonusName;
    this.buffBtn.visible = this.bonuses.length > 0;
  }

  private get bonusName(): string {
    return this.isOwn ? '防御加成' : '攻击加成';
  }

  /** The own fortresses help while they stand, those of the enemy once they have fallen. */
  private get bonuses(): WarBonus[] {
    const { fortresses } = model().sideOf(this.isOwn);
    return fortresses.filter(({ isBroken }) => isBroken !== this.isOwn).flatMap(({ bonuses }) => bonuses);
  }

  /** Leads through the clouds to the other guild's land. */
  private turn(): void {
    const isOwn = !this.isOwn;
    if (!model().checkStart(true)) return;
    App.tips.mapOpen();
    CorpsMatchNetCmd.ins.getOpponentInfo(isOwn, () => {
      App.tips.mapClose();
      if (!this.isValid) return;
      this.isOwn = isOwn;
      this.draw();
    });
  }
}
