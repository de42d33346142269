import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { GemstoneMsg } from '#features/gemstone/GemstoneMsg';
import { MartialArtsGemstoneView } from '#features/gemstone/inlay/view/MartialArtsGemstoneView';
import { GemstoneModule } from '#features/gemstone/model/GemstoneModule';
import { MartialArtsEquipMsg } from '#features/martialArtsEquip/MartialArtsEquipMsg';
import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import { MartialArtsEquipView } from '#features/martialArtsEquip/wear/MartialArtsEquipView';
import type { Listener } from '#framework/core/Listener';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { openSelector } from '#ui/openSelector';
import { hasBanner } from '../camp/campRows';
import { MartialArtsCampMgr } from '../camp/MartialArtsCampMgr';
import { MartialArtsGoodOrEvilView } from '../camp/view/MartialArtsGoodOrEvilView';
import { CultivationModule } from '../cultivation/CultivationModule';
import { CultivationMsg } from '../cultivation/CultivationMsg';
import { MartialArtsCultivateView } from '../cultivation/view/MartialArtsCultivateView';
import { MartialArtsUpgradView } from '../growth/level/MartialArtsUpgradView';
import { MartialArtsSelectMgr, type StepDirection } from '../growth/MartialArtsSelectMgr';
import { MartialArtsStarView } from '../growth/star/MartialArtsStarView';
import { MartialArtsMutualismWin } from '../growth/view/MartialArtsMutualismWin';
import { MartialArtsMsg as Msg } from '../MartialArtsMsg';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsZhaoshiMgr } from '../moves/MartialArtsZhaoshiMgr';
import { MartialArtsZhaoshiMsg } from '../moves/MartialArtsZhaoshiMsg';
import { skinsOf } from '../skin/MartialArtsSkinMgr';
import { MartialArtsSkinView } from '../skin/view/MartialArtsSkinView';
import { skinStageHeight, stageHeight } from './CardTab';
import { SHEET_SIZE } from './cell/cardSheet';
import { BOND_X, MartialArtsUpgradStarSceneH, STAGE_TOP } from './MartialArtsUpgradStarScene.h';
import type { CardChoice } from './openCard';

/** The ways in which this card can be raised. */
function tabsOf(card: MartialArtsVoData): TabData[] {
  const tab = (uiId: UiId, view: TabData['viewCls'], applies = true) => (applies ? [new TabData(uiId, view)] : []);
  return [
    ...tab(UiId.MARTIAL_ARTS_UPGRAD, MartialArtsUpgradView),
    ...tab(UiId.MARTIAL_ARTS_UPSTAR, MartialArtsStarView),
    ...tab(UiId.MARTIAL_ARTS_EQUIP, MartialArtsEquipView, MartialArtsEquipMgr.ins.checkIsShowEquip(card.battleType)),
    ...tab(UiId.MARTIAL_ARTS_GEMSTONE, MartialArtsGemstoneView, GemstoneModule.ins.checkIsShowStyle(card.battleType)),
    ...tab(UiId.MARTIAL_ARTS_CULTIVATE, MartialArtsCultivateView, card.cultivationVo.isOpen()),
    ...tab(UiId.MARTIAL_ARTS_CAMP, MartialArtsGoodOrEvilView, card.campVo.isShowCamp()),
    ...tab(UiId.MARTIAL_ARTS_SKIN, MartialArtsSkinView, skinsOf(card.baseId).length > 0),
  ].filter((each) => each.checkIsShow());
}

const idsOf = (tabs: readonly TabData[]) => tabs.map(({ uiId }) => uiId).join();

const isChoice = (param: unknown): param is CardChoice => typeof param === 'object' && !!param && 'onlyId' in param;

/** The card for a scene that is opened without one, as by a task: the first deployed card, or else the best. */
function firstCard(): CardChoice | undefined {
  const model = MartialArtsModule.ins;
  const onlyId = (model.deployedCards()[0] ?? model.overViewMartialArtsVos(ALL)[0])?.onlyId;
  return onlyId === undefined ? undefined : { onlyId, type: ALL };
}

/** One card, and a tab for every way of raising it. The tabs read the card from `MartialArtsSelectMgr`. */
@component('MartialArtsUpgradStarScene')
export class MartialArtsUpgradStarScene extends MartialArtsUpgradStarSceneH {
  /** The list through which the arrows step. */
  private listType: string | undefined;
  private tabs: TabData[] = [];
  private tabId = '';

  override regView(): void {
    const follow = (source: Listener, events: readonly string[]) => {
      this.regViewFun(source, events, this.updateView);
    };
    follow(MartialArtsModule.ins, [
      Msg.MARTIAL_ARTS_GET_OR_RECOVER,
      Msg.MARTIAL_ARTS_UPSTAGE_CHANGE,
      Msg.MARTIAL_ARTS_BACK_CHANGE,
    ]);
    follow(MartialArtsCampMgr.ins, [Msg.MARTIAL_ARTS_CAMP_BACK, Msg.MARTIAL_ARTS_CAMP_UPGRAD]);
    follow(MartialArtsZhaoshiMgr.ins, Object.values(MartialArtsZhaoshiMsg));
    follow(CultivationModule.ins, Object.values(CultivationMsg));
    follow(MartialArtsEquipMgr.ins, Object.values(MartialArtsEquipMsg));
    follow(GemstoneModule.ins, [GemstoneMsg.GEMSTONE_WEAR_TAKEOFF, GemstoneMsg.GEMSTONE_STYLE_UPDATE]);
  }

  override onInit(): void {
    this.addListener(this.comView.viewBox, NodeEvent.SIZE_CHANGED, this.fitCard);
    this.fitCard();
  }

  override onShow(): void {
    this.addClick(this.preBtn, () => this.step('pre'));
    this.addClick(this.nextBtn, () => this.step('next'));
    this.addClick(this.bondBox, this.openBond);
    this.comView.setSelectHandler((uiId) => {
      this.tabId = uiId;
      this.fitCard();
      this.drawCard();
    });
  }

  /** The index or the UI id of a tab and a `CardChoice`, as a pair. */
  override onRefresh(param?: unknown): void {
    const choice = [param].flat(3).find(isChoice) ?? firstCard();
    this.listType = choice?.type;
    MartialArtsSelectMgr.ins.setSelecOnlyId(choice?.onlyId);
    const card = MartialArtsSelectMgr.ins.selectMartialArtsVo();
    if (card) this.showTabs(tabsOf(card), openSelector(param), openSelector(param, 0));
    this.updateView();
  }

  override onHide(): void {
    MartialArtsSelectMgr.ins.setSelecOnlyId(undefined);
  }

  private fitCard(): void {
    const heightOf = this.tabId === UiId.MARTIAL_ARTS_SKIN ? skinStageHeight : stageHeight;
    const height = heightOf(this.comView.viewBox.h);
    this.topBox.wtop = STAGE_TOP + (height - SHEET_SIZE.h) / 2;
    this.kaPaiItem.stretch(height);
    this.bondBox.x = BOND_X + this.kaPaiItem.valuesBox.x;
  }

  private updateView(): void {
    const card = MartialArtsSelectMgr.ins.selectMartialArtsVo();
    if (!card) {
      this.closeSelf();
      return;
    }
    const tabs = tabsOf(card);
    if (idsOf(tabs) !== idsOf(this.tabs)) this.showTabs(tabs, this.tabId);
    this.drawCard();
  }

  /** Selects the tab of that UI id, or else the one at the index. */
  private showTabs(tabs: TabData[], uiId: unknown, index = 0): void {
    const named = tabs.findIndex((tab) => tab.uiId === uiId);
    this.tabs = tabs;
    this.comView.setData(tabs, named < 0 ? index : named);
  }

  private drawCard(): void {
    const selection = MartialArtsSelectMgr.ins;
    const { listType, bond } = this;
    const card = selection.selectMartialArtsVo();
    // The skin tab has a card of its own, and a camp's banner takes the card's place.
    const isBanner = this.tabId === UiId.MARTIAL_ARTS_CAMP && hasBanner(card?.campVo.campLvLo());
    this.kaPaiItem.visible = this.tabId !== UiId.MARTIAL_ARTS_SKIN && !isBanner;
    this.kaPaiItem.setData(card);
    this.preBtn.visible = !!listType && selection.checkSelectFirsOrEnd('pre', listType);
    this.nextBtn.visible = !!listType && selection.checkSelectFirsOrEnd('next', listType);
    this.bondBox.visible = !!bond && this.kaPaiItem.visible;
    this.bondTF.text = bond?.lo.name ?? '';
  }

  private step(direction: StepDirection): void {
    if (!this.listType) return;
    MartialArtsSelectMgr.ins.changeSelectPartnerVo(direction, this.listType);
    this.updateView();
    WindowMgr.ins.eventSelectViewEnd();
  }

  private get bond() {
    const card = MartialArtsSelectMgr.ins.selectMartialArtsVo();
    return card && MartialArtsSelectMgr.ins.bondInfo(card.baseId);
  }

  private openBond(): void {
    if (this.bond) MartialArtsMutualismWin.openUI(this.bond);
  }
}
