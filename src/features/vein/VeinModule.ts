import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followOwned } from '#model/followOwned';
import { isFunctionOpen } from '#model/isFunctionOpen';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { VeinModuleIdx as Idx } from '#net/protocol/VeinModuleIdx';
import { VeinConfigValueLO } from '#tables/vein/VeinConfigValueLO';
import { VeinInfoConfigLO } from '#tables/vein/VeinInfoConfigLO';
import { VeinPointItemConfigLO } from '#tables/vein/VeinPointItemConfigLO';
import type { AcupointRecord, VeinLoginInfo } from './records';
import { round, type VeinAcupointVo } from './VeinAcupointVo';
import { VeinMsg } from './VeinMsg';
import { VeinNetCmd } from './VeinNetCmd';
import { VeinPointItemVo } from './VeinPointItemVo';
import { VeinVo } from './VeinVo';

declare module '#framework/modules/Modules' {
  interface Modules {
    VeinModule: VeinModule;
  }
}

/** The player's meridians, the elixirs that open their acupoints, and the bonuses that their QJ points (奇针) unlock. */
@MVCRegister('VeinModule')
export class VeinModule extends BaseModule {
  declare static readonly ins: VeinModule;
  static override readonly moduleId = Idx.MODULE;

  readonly veins: VeinVo[] = [];
  /** The kinds of elixirs. */
  veinItems: readonly VeinPointItemVo[] = [];
  private veinInfoIds = new Set<number>();

  /** Also for the reply to `info`. Known meridians keep their objects, so views may hold them. */
  override onInit(info?: VeinLoginInfo): void {
    if (!info || !isFunctionOpen(UiId.VEIN)) return;
    this.veinInfoIds = new Set(info.veinInfoIds);
    for (const record of Object.values(info.veinVoMap ?? {})) {
      const known = this.veinById(record.id);
      if (known) known.update(record);
      else this.veins.push(VeinVo.create(record));
    }
    if (this.veinItems.length === 0)
      this.veinItems = VeinPointItemConfigLO.getAll().map((lo) => new VeinPointItemVo(lo));
    this.checkRedPoint();
    this.checkWenyangRedPoint();
    this.updateModel(VeinMsg.VEIN_LOADED);
  }

  override onEnterGame(): void {
    ConditionMgr.regViewFunByUiSettingId(UiId.VEIN, this, this.onOpened);
    ConditionMgr.regViewFunByConId(VeinConfigValueLO.ACUPOINTS_CONDITION_ID, this, this.checkWenyangRedPoint);
    followOwned(this, this.onItemChange);
  }

  veinById(id: number | undefined): VeinVo | undefined {
    return this.veins.find(({ veinId }) => veinId === id);
  }

  /** The first meridian that depends on this one. */
  getNextVein(veinId: number): VeinVo | undefined {
    return this.veins.find(({ dependency }) => dependency?.veinId === veinId);
  }

  veinItemById(id: number | undefined): VeinPointItemVo | undefined {
    return this.veinItems.find((kind) => kind.id === id);
  }

  veinItemByLevel(level: number): VeinPointItemVo[] {
    return this.veinItems.filter(({ useLv }) => useLv === level);
  }

  /** QJ bonuses can be activated. */
  get areBonusesOpen(): boolean {
    return ConditionMgr.checkCondition(VeinConfigValueLO.ACUPOINTS_CONDITION_ID);
  }

  isVeinActive(id: number): boolean {
    return this.veinInfoIds.has(id);
  }

  get QJPoint(): number {
    return this.veins.reduce((sum, vein) => sum + vein.QJPoint, 0);
  }

  getAttr(): AttrValue[] {
    return [
      ...this.veins.flatMap((vein) => (vein.isUnlock ? vein.attribute : [])),
      ...VeinInfoConfigLO.getAll().flatMap(({ id, fixedValues = [] }) => (this.isVeinActive(id) ? fixedValues : [])),
    ];
  }

  changeAttribute(showEffect = true): void {
    AttributeMgr.ins.check(AttrSourceType.VEIN, showEffect);
  }

  checkRedPoint(): void {
    RedPointMgr.ins.updateRedPoint(
      RedPointId.VEIN,
      this.veins.some((vein) => vein.hasWork),
    );
  }

  checkWenyangRedPoint(): void {
    const points = this.QJPoint;
    const isDue = VeinInfoConfigLO.getAll().some(({ id, needPoint }) => !this.isVeinActive(id) && needPoint <= points);
    RedPointMgr.ins.updateRedPoint(RedPointId.VEIN_TEND, isDue && this.areBonusesOpen);
  }

  /** The bag calls this for every item; the red point is looked at once a frame. */
  onItemChange(): void {
    this.timer.callLater(this, this.checkRedPoint);
  }

  /** The reply carries no level: it is counted here. */
  onChongAcupoints(acupoint: VeinAcupointVo, { success }: { success: boolean }): void {
    const next = this.getNextVein(acupoint.vein.veinId);
    const wasUnlocked = next?.isUnlock;
    if (success) acupoint.update({ ...acupoint.vo, level: acupoint.level + 1 });
    App.tips.toast(success ? '冲穴成功' : '冲穴失败');
    if (!wasUnlocked && next?.isUnlock) App.tips.toast(`解锁【${next.name}】`);
    this.announce(VeinMsg.CHONG_ACUPONIT, success);
  }

  onWarm(acupoint: VeinAcupointVo, { acupointVo }: { acupointVo: AcupointRecord }): void {
    const { warmFixeValue, vo } = acupoint;
    acupoint.update(acupointVo);
    const gain = round(acupoint.warmFixeValue - warmFixeValue);
    const attr = acupoint.warmAttr;
    if (gain > 0) {
      App.tips.toast('温养成功');
      if (attr) App.tips.toast(`${attr.proName}+${attr.isRate ? StringUtil.num2Per(gain) : gain}`);
    }
    this.announce(VeinMsg.TEMPER_VEIN_INFO, acupointVo.warmLevel > vo.warmLevel);
  }

  onCiVein(id: number): void {
    this.veinInfoIds.add(id);
    this.announce(VeinMsg.ACTIVE_VEIN_INFO);
  }

  onComposition(rewards: RewardRecord[]): void {
    if (rewards.length > 0) RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    else App.tips.toast('合成失败');
    this.updateModel(VeinMsg.COMPOSE_VEIN);
  }

  private onOpened(): void {
    VeinNetCmd.ins.info();
  }

  private announce(event: VeinMsg, hasRisen?: boolean): void {
    this.changeAttribute();
    this.checkRedPoint();
    this.checkWenyangRedPoint();
    this.updateModel(event, hasRisen);
  }
}
