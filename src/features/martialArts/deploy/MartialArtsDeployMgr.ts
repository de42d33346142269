import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { offered } from '#model/lateModel';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { MartialArtsHandBookMgr } from '../handbook/MartialArtsHandBookMgr';
import { MartialArtsNetCmd } from '../MartialArtsNetCmd';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL, isAssistType, MartialArtsType } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsConfig } from '../model/rows/MartialArtsConfig';
import type { SectRow, SlotRow } from '../model/rows/rowTypes';
import { MartialArtsZhaoshiMgr } from '../moves/MartialArtsZhaoshiMgr';
import type { DeployLineup } from '../records';
import { candidatesAmong } from './candidates';
import { planSect } from './planSect';
import { groupOf, type OnDeployed, SlotLineup } from './SlotLineup';

declare module '#model/lateModel' {
  interface Managers {
    MartialArtsDeployMgr: MartialArtsDeployMgr;
  }
}

/** The player's own lineup, and the recommended ones. */
@offered('MartialArtsDeployMgr')
@SingletonM
export class MartialArtsDeployMgr extends SlotLineup<MartialArtsVoData> {
  declare static readonly ins: MartialArtsDeployMgr;
  static readonly MARTIAL_ARTS_DEPLOY = 'MARTIAL_ARTS_DEPLOY';

  private readonly candidates = new Map<string, readonly number[]>();

  /** The picture of a slot's number. */
  static deployPosShuzhiIcon(row: SlotRow | undefined): string {
    if (row && row === MartialArtsDeployMgr.ins.qingGongLo) return 'img_wx_qinggong';
    return `img_wx_bz_shuzi0${row ? row.slotId - Number(row.assistSlot) : 1}`;
  }

  unlockDeployNum(): number {
    return this.mainDeployLos().filter((row) => this.isUnlock(row.id)).length;
  }

  override cardOf(onlyId: number | undefined): MartialArtsVoData | undefined {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
  }

  /** The deployed cards of this type in its group. */
  deployOnlyIdsToType(type: string): number[] {
    return this.cardsIn(isAssistType(type)).flatMap((card) => (card.type === type ? card.onlyId : []));
  }

  /** All kinds in the group of this type. */
  deployBaseIdsToType(type: string): number[] {
    return this.cardsIn(isAssistType(type)).map((card) => card.baseId);
  }

  override deployMartialArtsIds(isAssist: boolean, type: string): readonly number[] {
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
    if (changesSlots) await this.send(lineup, onDeployed);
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

  protected override get lineup() {
    return MartialArtsModule.ins;
  }

  private cardsIn(isAssist: boolean): MartialArtsVoData[] {
    return MartialArtsModule.ins.cardsOf(Object.values(groupOf(MartialArtsModule.ins, isAssist)));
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

  protected override async send(lineup: DeployLineup, onDeployed?: OnDeployed): Promise<boolean> {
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
}

function isEmpty(entries: object): boolean {
  return Object.keys(entries).length === 0;
}
