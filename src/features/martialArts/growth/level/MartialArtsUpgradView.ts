import { component } from '#engine/scene/ClassRegistry';
import { GemstoneMsg } from '#features/gemstone/GemstoneMsg';
import { GemstoneModule } from '#features/gemstone/model/GemstoneModule';
import { MartialArtsEquipMsg } from '#features/martialArtsEquip/MartialArtsEquipMsg';
import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import { ClickInterval } from '#framework/time/ClickInterval';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import { drawStep } from '#model/quality/growthPieces';
import { MartialArtsMsg as Msg } from '../../MartialArtsMsg';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { followMoves } from '../../moves/view/followMoves';
import { MartialArtsSelectMgr } from '../MartialArtsSelectMgr';
import { MartialArtsLevelResetWin } from './MartialArtsLevelResetWin';
import { MartialArtsUpgradViewH } from './MartialArtsUpgradView.h';
import { checkCostIsEnough, levelCapText } from './MartialArtsUpgradVoData';
import { MartialArtsUpStageWin } from './MartialArtsUpStageWin';
import { UpgradState } from './UpgradState';

function reasonOf(card: MartialArtsVoData, state: UpgradState): string {
  if (state === UpgradState.CAPPED) return levelCapText();
  return state === UpgradState.NEEDS_STARS ? `${card.starVo.starLimit()}星后可继续升级` : '';
}

function nameAndGain(gain: AttrValue): [name: string, gain: string] {
  const [name = '', value = ''] = AttributeMgr.getAlterTrans(gain);
  return [name, gain.value > 0 ? `+${value}` : value];
}

/** The tab on which the selected card gains levels and stages. */
@component('MartialArtsUpgradView')
export class MartialArtsUpgradView extends MartialArtsUpgradViewH {
  private gains: { onlyId: number; texts: Map<string, string> } | undefined;

  override regView(): void {
    this.regViewFun(MartialArtsModule.ins, Msg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateView);
    this.regViewFun(MartialArtsModule.ins, Msg.MARTIAL_ARTS_UPSTAGE_CHANGE, this.updateView);
    this.regViewFun(MartialArtsSelectMgr.ins, Msg.MARTIAL_ARTS_SELECT_CHANGE, this.updateView);
    followMoves(this, this.updateView);
    // Pieces and gems are in its attributes. Their reply may come when the player has already turned to this tab.
    this.regViewFun(MartialArtsEquipMgr.ins, MartialArtsEquipMsg.MARTIAL_ARTS_EQUIP_WEAR_TASKOFF, this.updateCosts);
    this.regViewFun(GemstoneModule.ins, GemstoneMsg.GEMSTONE_WEAR_TAKEOFF, this.updateCosts);
    followOwned(this, this.updateCosts);
    // The player's level opens the moves, and any of these may open levelling with one tap.
    followLevel(this, this.updateView);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.updateCosts);
    this.regViewFun(MartialArtsModule.ins, Msg.MARTIAL_ARTS_ZERO, this.updateCosts);
  }

  override onShow(): void {
    this.addClick(this.upgradBtn, this.upgradBtn_onClick);
    this.addClick(this.resetBtn, this.openReset);
  }

  /** The player may leave the tab before it has told all gains; they are not told later. */
  override onHide(): void {
    this.gains = undefined;
  }

  onUpdate(): void {
    this.updateView();
    this.panel.scrollToTop();
  }

  /** For `durationMs` each row tells the last gain instead of the next one. False while another card is shown. */
  showGains(onlyId: number, gains: readonly AttrValue[], durationMs: number): boolean {
    if (this.card?.onlyId !== onlyId) return false;
    this.gains = { onlyId, texts: new Map(gains.map(nameAndGain)) };
    this.updateCosts();
    this.timer.once(durationMs, this, this.endGains);
    return true;
  }

  getZhaoshiWearBtn() {
    return this.zhaoshiContentBox.getZhaoshiWearBtn();
  }

  getUpgradBtn() {
    return this.upgradBtn;
  }

  private get card(): MartialArtsVoData | undefined {
    return MartialArtsSelectMgr.ins.cardOn(this);
  }

  private updateView(): void {
    const { card } = this;
    if (!card) return;
    this.descHtml.text = `<color=#37547B>功法技能：</color>${card.showSkillDesc() || '暂无技能'}`;
    this.zhaoshiContentBox.setData(card);
    this.updateCosts();
  }

  private updateCosts(): void {
    const { card } = this;
    if (!card) return;
    const rules = card.upgradVo;
    const state = rules.upgradState();
    this.resetBtn.visible = card.level > 1;
    this.upgradConTF.text = reasonOf(card, state);
    this.redPointImg.visible = card.isWear() && rules.upgradRed();
    if (state === UpgradState.FULL) {
      this.upgradBtn.text = '已满级';
      this.upgradBtn.gray = false;
      this.costBox.setCosts(undefined);
      this.showStep(card, card.level, card.stage);
    } else if (state === UpgradState.BREAKTHROUGH) {
      this.upgradBtn.text = '突破';
      this.upgradBtn.gray = !rules.isCanUpStge();
      this.costBox.setCosts(rules.stageCostLo?.costItems);
      this.showStep(card, card.level, card.stage + 1);
    } else {
      const { costs, level = card.level } = rules.levelCost() ?? {};
      const isShort = state === UpgradState.READY && !checkCostIsEnough(costs);
      this.upgradBtn.text = level - card.level > 1 ? `升级${level - card.level}次` : '升级';
      this.upgradBtn.gray = isShort || state === UpgradState.NEEDS_STARS;
      this.costBox.setCosts(costs);
      this.showStep(card, level, card.stage);
    }
  }

  private endGains(): void {
    this.gains = undefined;
    this.updateCosts();
  }

  /** The card as it is, beside what the button would make of it. */
  private showStep(card: MartialArtsVoData, level: number, stage: number): void {
    if (stage > card.stage) drawStep(this, `${card.stage}阶`, `${stage}阶`);
    else drawStep(this, `${card.level}级`, level > card.level ? `${level}级` : undefined);
    const gains = this.gains?.onlyId === card.onlyId ? this.gains.texts : undefined;
    this.attrBox.show(card.upgradVo.attrsUpTo(level, stage), (item, change) =>
      item.setData(change, gains?.get(change.name)),
    );
  }

  @ClickInterval(200)
  private upgradBtn_onClick(): void {
    this.card?.upgradVo.upgradClick((onlyId) => MartialArtsUpStageWin.openUI(onlyId));
  }

  private openReset(): void {
    if (this.card) MartialArtsLevelResetWin.openFor(this.card);
  }
}
