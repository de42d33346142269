import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { GemstoneModule } from '#features/gemstone/model/GemstoneModule';
import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { itemInSight } from '#ui/list/itemInSight';
import { UIUtil } from '#ui/UIUtil';
import { MartialArtsDeployMgr } from '../deploy/MartialArtsDeployMgr';
import { MartialArtsSectDetailWin } from '../deploy/view/MartialArtsSectDetailWin';
import { MartialArtsMsg } from '../MartialArtsMsg';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { overviewKeyOf } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import type { OverviewEntry } from '../model/overview';
import { MartialArtsOverViewH } from './MartialArtsOverView.h';
import { openCard } from './openCard';

type CardTest = (card: MartialArtsVoData) => unknown;

/** The player's cards, and the ways to deploy and to raise them. */
@component('MartialArtsOverView')
export class MartialArtsOverView extends MartialArtsOverViewH {
  override regView(): void {
    this.regViewFun(WindowMgr.ins, WindowMgr.CLOSE_DIALOG, this.updateView);
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.updateView);
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateView);
    // An entry of the handbook may be activated when the player has already turned from its tab to this one.
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_HANDBOOK_UPDATE, this.updateView);
    this.regViewFun(MartialArtsDeployMgr.ins, MartialArtsDeployMgr.MARTIAL_ARTS_DEPLOY, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.deployBtn, this.openDeploy);
    this.addClick(this.onekeyBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_CULTIVATE_ENTER));
    this.addClick(this.recommendBtn, () => MartialArtsSectDetailWin.openUI());
    this.cardList.selectHandler = (index) => {
      const card = this.cards[index];
      if (card) openCard(card, this.typeBar.selected);
    };
  }

  onUpdate(): void {
    this.typeBar.setData(MartialArtsModule.ins.specialTypes(), () => this.showFromTop());
    this.showFromTop();
  }

  updateView(): void {
    if (this.visible && UIUtil.findUIInScene(this.node)?.visible) this.draw();
  }

  getDeployBtn() {
    return this.deployBtn;
  }

  checkSelectType(type: string): boolean {
    return this.typeBar.selected === overviewKeyOf(type);
  }

  getTypeBtn(type: string) {
    return this.typeBar.buttonOf(overviewKeyOf(type));
  }

  /** For guides: the cell of the first card that passes, scrolled into sight. */
  itemOf(passes: CardTest): Node | undefined {
    return itemInSight(
      this.cardList,
      this.cards.findIndex((card) => card && passes(card)),
    );
  }

  getFirstKaPaiItem() {
    return this.itemOf(() => true);
  }

  getLevelParItem(level: number) {
    return this.itemOf((card) => card.level < level);
  }

  getKaPaiItem(baseId: number) {
    return this.itemOf((card) => card.baseId === baseId);
  }

  /** The cell of a kind's card: the one with the fewest stars or the highest level. */
  getKaPaiItemToBaseId(baseId: number) {
    let kept: MartialArtsVoData | undefined;
    for (const card of this.cards) {
      if (card?.baseId === baseId && (!kept || kept.star > card.star || kept.level < card.level)) kept = card;
    }
    return this.itemOf((card) => card === kept);
  }

  getZhidingStarKaPaiItem(star: number) {
    return this.itemOf((card) => card.star >= star && card.upgradVo.checkIsCanUpLv());
  }

  getCanUpStageKaPaiItem(star: number) {
    return this.itemOf((card) => card.star <= star && card.upgradVo.checkIsCanUpLvToStage());
  }

  getTypeKaPaiItem(type: string) {
    return this.itemOf((card) => card.type === type);
  }

  getFirstCanWearZHaoshiItem() {
    return this.itemOf((card) => card.zhaoshiRed());
  }

  getFirstCanWearEquipItem() {
    return this.equippedItem((card) => MartialArtsEquipMgr.ins.checkIscanWearEquip(card.onlyId));
  }

  getFirstCanEquipRefineItem() {
    return this.equippedItem((card) => MartialArtsEquipMgr.ins.checkIscanEquipRefine(card.onlyId));
  }

  getFirstCanEquipUpStageOrQualityItem(isStage: boolean) {
    return this.equippedItem((card) => (isStage ? card.isCanUpStageZhiyin() : card.isCanUpQualityZhiyin()));
  }

  getFirstCanWearMaterialItem() {
    return this.itemOf((card) => card.cultivationVo.isCanWearMaterial());
  }

  getFirstCanComposeMaterialItem() {
    return this.itemOf((card) => card.cultivationVo.isComposeMaterial());
  }

  getFirstCanSelectStyleItem(canSelect: boolean) {
    const model = GemstoneModule.ins;
    return this.itemOf(
      (card) => model.checkIsShowStyle(card.battleType) && model.IsCanSelectStyle(card.onlyId) === canSelect,
    );
  }

  private equippedItem(passes: CardTest): Node | undefined {
    return this.itemOf((card) => MartialArtsEquipMgr.ins.checkIsShowEquip(card.battleType) && passes(card));
  }

  /** The cards by their place in the list. */
  private get cards(): (MartialArtsVoData | undefined)[] {
    return this.cardList.array.map(({ onlyId }: OverviewEntry) => MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId));
  }

  private showFromTop(): void {
    this.draw();
    this.cardList.scrollToTop(null);
    WindowMgr.ins.eventSelectViewEnd();
  }

  private draw(): void {
    const model = MartialArtsModule.ins;
    this.cardList.array = model.overViewMartialArtsVos(this.typeBar.selected);
    const [collected, total] = [model.haveMartialArtsCount(), model.handbookTotalNum()];
    this.progressTF.text = `收集进度：${collected}/${total}`;
    this.progressBar.progress = total > 0 ? collected / total : 1;
  }

  private openDeploy(): void {
    const deploy = MartialArtsDeployMgr.ins;
    const isForAssist = deploy.assistDeployRed() && !deploy.mainDeployRed();
    MainUIMgr.ins.openFun(isForAssist ? UiId.MARTIAL_ARTS_ASSIST_DEPLOY : UiId.MARTIAL_ARTS_MAIN_DEPLOY);
  }
}
