import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import type { PrivilegeGrant } from '#model/privilege/Privilege';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { MonthlyCardModuleIdx } from '#net/protocol/MonthlyCardModuleIdx';
import { MonthlyCardConfigLO } from '#tables/shop/MonthlyCardConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { ChargeCardType } from './ChargeCardType';
import type { CardPush, DailyReward, MonthlyCardInfo } from './records';
import { MonthCardWin } from './view/MonthCardWin';

declare module '#framework/modules/Modules' {
  interface Modules {
    MonthlyCardModule: MonthlyCardModule;
  }
}

const CARDS_WITH_RED_POINT = [ChargeCardType.NORMAL_CARD, ChargeCardType.SUPER_CARD];

/** The player's cards: until when each runs, and whether its reward was drawn today. */
@MVCRegister('MonthlyCardModule')
export class MonthlyCardModule extends BaseModule {
  declare static readonly ins: MonthlyCardModule;
  static override readonly moduleId = MonthlyCardModuleIdx.MODULE;
  /** Any change, also the end of a card's privileges. */
  static readonly UPDATE_VIEW = 'UPDATE_VIEW';

  private drawnToday = new Set<string>();
  private endTimes: Record<string, number> = {};
  private charged: Record<string, number> = {};

  override onInit(info?: MonthlyCardInfo): void {
    this.drawnToday = new Set(info?.hadDailyRewards);
    this.endTimes = { ...info?.monthlyDate };
    this.charged = { ...info?.monthlyCardChargeMoneys };
  }

  override onEnterGame(): void {
    this.regViewFun(PrivilegeMgr.ins, PrivilegeMgr.EXPIRES, this.announce);
    PrivilegeMgr.update(this);
    keepRedPoints(UiId.CHARGE_CARD, [this], {
      [RedPointId.CHARGE_CARD_RED]: () =>
        CARDS_WITH_RED_POINT.some((cardId) => this.isActive(cardId) && !this.checkDailyDraw(cardId)),
    });
    this.announce();
  }

  override onZeroHour(): void {
    this.drawnToday.clear();
    this.announce();
  }

  isOpen(): boolean {
    return ConditionMgr.checkCondition(UiId.CHARGE_CARD);
  }

  openCardDetail(): void {
    if (this.isOpen()) MonthCardWin.openOn(LayerType.UI_UP);
  }

  getEndTime(cardId: string): number {
    return this.endTimes[cardId] ?? 0;
  }

  getCardRemainTime(cardId: string): number {
    return Math.max(0, this.getEndTime(cardId) - TimerMgr.time);
  }

  isActive(cardId: string): boolean {
    return this.getCardRemainTime(cardId) > 0;
  }

  checkDailyDraw(cardId: string): boolean {
    return this.drawnToday.has(cardId);
  }

  /** Fen that are still to be charged until the card is activated. */
  getReminChargeMoney(cardId: string): number {
    return Math.max(0, (MonthlyCardConfigLO.get(cardId)?.chargeMoney ?? 0) - (this.charged[cardId] ?? 0));
  }

  getPrivileges(): PrivilegeGrant[] {
    return MonthlyCardConfigLO.getAll()
      .filter((card) => this.isActive(card.id))
      .flatMap((card) => (card.privileges ?? []).map((id) => ({ id, endTime: this.getEndTime(card.id) })));
  }

  drawMonthlyReward({ cardId, rewardResults }: DailyReward): void {
    this.drawnToday.add(cardId);
    RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
    this.announce();
  }

  pushPushMonthlyCard({ monthlyCardId, chargeDate, rewardResult }: CardPush): void {
    this.endTimes[monthlyCardId] = chargeDate;
    PrivilegeMgr.update(this);
    RewardModel.ins.writeIn(rewardResult, RewardWriteMode.TIPS);
    this.announce();
  }

  pushPushMonthlyCardCharge(charged: Record<string, number>): void {
    Object.assign(this.charged, charged);
    this.announce();
  }

  private announce(): void {
    this.updateModel(MonthlyCardModule.UPDATE_VIEW);
  }
}
