import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { offered } from '#model/lateModel';
import { MartialArtsDeployConfigLO } from '#tables/martialArts/MartialArtsDeployConfigLO';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { MartialArtsHandBookMgr } from '../handbook/MartialArtsHandBookMgr';
import { MartialArtsNetCmd } from '../MartialArtsNetCmd';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL, isAssistType, MartialArtsType } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsConfig } from '../model/rows/MartialArtsConfig';
import type { SectRow, SlotRow } from '../model/rows/rowTypes';
import { MartialArtsZhaoshiMgr } from '../moves/MartialArtsZhaoshiMgr';
import type { DeployLineup, SlotMap } from '../records';
import { candidatesAmong } from './candidates';
import { planSect } from './planSect';
import { MartialArtsSectDetailWin } from './view/MartialArtsSectDetailWin';

declare module '#model/lateModel' {
  interface Managers {
    MartialArtsDeployMgr: MartialArtsDeployMgr;
  }
}

/** Gets the rows of the slots that have a new card. */
export type OnDeployed = (rowIds: number[]) => void;

const groupOf = <Slots>(lineup: { mainSlot2Id: Slots; assistSlot2Id: Slots }, isAssist: boolean): Slots =>
  isAssist ? lineup.assistSlot2Id : lineup.mainSlot2Id;

/** The slots of the lineup: which are open and what may go where. Every change sends the whole lineup. */
@offered('MartialArtsDeployMgr')
@SingletonM
export class MartialArtsDeployMgr extends Listener {
  declare static readonly ins: MartialArtsDeployMgr;
  static readonly MARTIAL_ARTS_DEPLOY = 'MARTIAL_ARTS_DEPLOY';

  private readonly candidates = new Map<string, readonly number[]>();

  /** The picture of a slot's number. */
  static deployPosShuzhiIcon(row: SlotRow | undefined): string {
    if (row && row === MartialArtsDeployMgr.ins.qingGongLo) return 'img_wx_qinggong';
    return `img_wx_bz_shuzi0${row ? row.slotId - Number(row.assistSlot) : 1}`;
  }

  deployLos(isAssist: boolean): SlotRow[] {
    return MartialArtsDeployConfigLO.getAll().filter((row) => row.assistSlot === isAssist);
  }

  mainDeployLos(): SlotRow[] {
    return this.deployLos(false);
  }

  assistDeployLos(): SlotRow[] {
    return this.deployLos(true);
  }

  assistDeploySloatIds(): number[] {
    return this.assistDeployLos().map((row) => row.slotId);
  }

  /** The slot of the footwork. */
  get qingGongLo(): SlotRow | undefined {
    return this.assistDeployLos()[0];
  }

  get mainTypes(): string[] {
    return MartialArtsTypeConfigLO.getAll().flatMap(({ id }) => (isAssistType(id) ? [] : id));
  }

  get assistTypes(): string[] {
    return MartialArtsTypeConfigLO.getAll().flatMap(({ id }) => (isAssistType(id) ? id : []));
  }

  /** The types whose cards a group takes; there are great arts for both. */
  typesOf(isAssist: boolean): string[] {
    return isAssist ? [...this.assistTypes, MartialArtsType.AN] : this.mainTypes;
  }

  isUnlock(rowId: number, showTips = false): boolean {
    const row = MartialArtsDeployConfigLO.get(rowId);
    return !!row && ConditionMgr.checkCondition(row.conId, showTips);
  }

  unlockDeployNum(): number {
    return this.mainDeployLos().filter((row) => this.isUnlock(row.id)).length;
  }

  deployOnlyId(slotId: number, isAssist: boolean): number | undefined {
    return groupOf(MartialArtsModule.ins, isAssist)[slotId];
  }

  cardIn(row: SlotRow): MartialArtsVoData | undefined {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(this.deployOnlyId(row.slotId, row.assistSlot));
  }

  /** The deployed cards of this type in its group. */
  deployOnlyIdsToType(type: string): number[] {
    return this.cardsIn(isAssistType(type)).flatMap((card) => (card.type === type ? card.onlyId : []));
  }

  /** All kinds in the group of this type. */
  deployBaseIdsToType(type: string): number[] {
    return this.cardsIn(isAssistType(type)).map((card) => card.baseId);
  }

  /** The cards to choose from, of a type or of `ALL`. */
  deployMartialArtsIds(isAssist: boolean, type: string): readonly number[] {
    const key = `${isAssist}_${type}`;
    let ids = this.candidates.get(key);
    if (!ids) {
      const model = MartialArtsModule.ins;
      const entries = (type === ALL ? this.typesOf(isAssist) : [type]).flatMap((each) =>
        model.overViewMartialArtsVos(each),
      );
      const cards = model.cardsOf(entries.map(({ onlyId }) => onlyId));
      ids = candidatesAmong(cards.filter((card) => card.isAssist() === isAssist));
      this.candidates.set(key, ids);
    }
    return ids;
  }

  clearDeployData(): void {
    this.candidates.clear();
  }

  /** Puts a card into the first free slot for it, or takes it off when it is deployed. */
  async deploy(isAssist: boolean, onlyId: number, onDeployed?: OnDeployed): Promise<void> {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    if (card.isWear()) return this.lineDownToOnlyId(onlyId);
    if (card.isWearSameBaseId()) return App.tips.toast('不可上阵相同的功法');
    const rows = this.rowsFor(card.battleType);
    const free = rows.find((row) => this.isFree(row));
    if (free) {
      const lineup = this.copyLineup();
      groupOf(lineup, isAssist)[free.slotId] = onlyId;
      await this.send(lineup, onDeployed);
    } else if (rows.every((row) => this.isUnlock(row.id, true))) {
      App.tips.toast('该类型阵位已满');
    }
  }

  async lineDown(rowId: number): Promise<void> {
    const row = MartialArtsDeployConfigLO.get(rowId);
    const card = row && this.cardIn(row);
    if (card) await this.lineDownToOnlyId(card.onlyId);
  }

  async lineDownToOnlyId(onlyId: number, onDone?: (onlyId: number) => void): Promise<void> {
    if (await this.send(this.copyLineup(onlyId))) onDone?.(onlyId);
  }

  /** Moves a card to another slot of its group; a card that stands there takes its place. */
  async changeDeployPos(from: SlotRow, to: SlotRow, onDeployed?: OnDeployed): Promise<void> {
    const moved = this.cardIn(from);
    if (!moved || from === to) return;
    const lineup = this.copyLineup(moved.onlyId);
    const slots = groupOf(lineup, from.assistSlot);
    const displaced = slots[to.slotId];
    if (displaced) slots[from.slotId] = displaced;
    slots[to.slotId] = moved.onlyId;
    await this.send(lineup, onDeployed);
  }

  /** Follows a recommendation, after a question when something of it is not owned. */
  oneKeyDeployTip(sect: SectRow, onDeployed?: OnDeployed): void {
    const { lineup, changesSlots, takeOff, wear, isMissing } = planSect(sect);
    const deploy = () => void this.onekeyDeploy(sect, onDeployed);
    if (isEmpty(lineup.mainSlot2Id) && isEmpty(lineup.assistSlot2Id)) App.tips.toast('当前推荐没有可上阵的功法或心法');
    else if (!changesSlots && isEmpty(takeOff) && isEmpty(wear)) App.tips.toast('已使用当前阵容方案');
    else if (!isMissing) deploy();
    else
      ConfirmWin.openTips(
        '当前套装有部分武学和心法尚未拥有，是否进行一键上阵，未拥有的武学和心法需要玩家自己进行搭配',
        deploy,
      );
  }

  async onekeyDeploy(sect: SectRow, onDeployed?: OnDeployed): Promise<void> {
    const { lineup, changesSlots, takeOff, wear } = planSect(sect);
    const putOn = () => {
      if (!isEmpty(wear)) MartialArtsNetCmd.ins.zhaoShiUse(wear);
    };
    if (isEmpty(takeOff)) putOn();
    else MartialArtsNetCmd.ins.zhaoShiTakeOff(takeOff, putOn);
    if (changesSlots && (await this.send(lineup, onDeployed))) MartialArtsSectDetailWin.closeUI();
  }

  mainDeployRed(): boolean {
    return this.canFill(MartialArtsType.ZHANG_QUAN);
  }

  assistDeployRed(): boolean {
    return this.canFill(MartialArtsType.QING_GONG) || this.canFill(MartialArtsType.XIN_FA);
  }

  /** The card of the main slots with the fewest stars. */
  minimumQualityOnlyId(): number | undefined {
    return this.cardsIn(false).sort((a, b) => a.star - b.star)[0]?.onlyId;
  }

  /** No open main slot is free. */
  checkMainIsLimit(): boolean {
    return !this.mainDeployLos().some((row) => this.isFree(row));
  }

  private cardsIn(isAssist: boolean): MartialArtsVoData[] {
    return MartialArtsModule.ins.cardsOf(Object.values(groupOf(MartialArtsModule.ins, isAssist)));
  }

  private isFree(row: SlotRow): boolean {
    return this.isUnlock(row.id) && !this.cardIn(row);
  }

  private rowsFor(battleType: string): SlotRow[] {
    if (!isAssistType(battleType)) return this.mainDeployLos();
    return battleType === MartialArtsType.QING_GONG
      ? this.assistDeployLos().slice(0, 1)
      : this.assistDeployLos().slice(1);
  }

  /** Among the slots that take this battle type one is free, and a kind for it is owned and not deployed. */
  private canFill(battleType: string): boolean {
    if (!this.rowsFor(battleType).some((row) => this.isFree(row))) return false;
    const model = MartialArtsModule.ins;
    const deployed = model.deployBaseIds();
    return model.martialArtsBaseIds().some((baseId) => {
      const own = MartialArtsConfig.get(baseId)?.battleType ?? '';
      return !deployed.includes(baseId) && (isAssistType(battleType) ? own === battleType : !isAssistType(own));
    });
  }

  private copyLineup(withoutId?: number): DeployLineup {
    const model = MartialArtsModule.ins;
    const copy = (slots: Readonly<SlotMap>): SlotMap =>
      Object.fromEntries(
        model
          .filledSlots(slots)
          .flatMap(({ slotId, card }) => (card.onlyId === withoutId ? [] : [[slotId, card.onlyId]])),
      );
    return { mainSlot2Id: copy(model.mainSlot2Id), assistSlot2Id: copy(model.assistSlot2Id) };
  }

  /** Stores the lineup once the server has accepted it. Of two on their way, the later one stays. */
  private async send(lineup: DeployLineup, onDeployed?: OnDeployed): Promise<boolean> {
    if (!(await MartialArtsNetCmd.ins.deploy(lineup))) return false;
    const model = MartialArtsModule.ins;
    onDeployed?.(this.changeDeployLoIds(lineup));
    Object.assign(model.loginInfo, lineup);
    MartialArtsHandBookMgr.ins.resonanceResetData();
    MartialArtsZhaoshiMgr.ins.clearZhaoshiFight();
    model.resetData();
    model.resetOverData();
    this.updateModel(MartialArtsDeployMgr.MARTIAL_ARTS_DEPLOY);
    model.checkHeroFight(true);
    return true;
  }

  private changeDeployLoIds(lineup: DeployLineup): number[] {
    return [...this.mainDeployLos(), ...this.assistDeployLos()].flatMap(({ id, slotId, assistSlot }) => {
      const onlyId = groupOf(lineup, assistSlot)[slotId];
      return onlyId && onlyId !== this.deployOnlyId(slotId, assistSlot) ? id : [];
    });
  }
}

function isEmpty(entries: object): boolean {
  return Object.keys(entries).length === 0;
}
