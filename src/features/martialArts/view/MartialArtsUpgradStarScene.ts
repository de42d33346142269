import { component } from '#engine/scene/ClassRegistry';
import { GemstoneMsg } from '#features/gemstone/GemstoneMsg';
import { GemstoneModule } from '#features/gemstone/model/GemstoneModule';
import { MartialArtsEquipMsg } from '#features/martialArtsEquip/MartialArtsEquipMsg';
import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import type { Listener } from '#framework/core/Listener';
import { UiId } from '#framework/UiId';
import type { TabData } from '#ui/frames/TabData';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { openSelector } from '#ui/openSelector';
import { hasBanner } from '../camp/campRows';
import { MartialArtsCampMgr } from '../camp/MartialArtsCampMgr';
import { CultivationModule } from '../cultivation/CultivationModule';
import { CultivationMsg } from '../cultivation/CultivationMsg';
import { MartialArtsSelectMgr, type StepDirection } from '../growth/MartialArtsSelectMgr';
import { MartialArtsMutualismWin } from '../growth/view/MartialArtsMutualismWin';
import { MartialArtsMsg as Msg } from '../MartialArtsMsg';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsZhaoshiMgr } from '../moves/MartialArtsZhaoshiMgr';
import { MartialArtsZhaoshiMsg } from '../moves/MartialArtsZhaoshiMsg';
import { skinsOf } from '../skin/MartialArtsSkinMgr';
import { MartialArtsUpgradStarSceneH } from './MartialArtsUpgradStarScene.h';
import type { CardChoice } from './openCard';
import { tabByName } from './TabbedScene';

/** Each tab with the name of its view, and for which cards it is there. */
const TABS: readonly [UiId, string, ((card: MartialArtsVoData) => boolean | undefined)?][] = [
  [UiId.MARTIAL_ARTS_UPGRAD, 'MartialArtsUpgradView'],
  [UiId.MARTIAL_ARTS_UPSTAR, 'MartialArtsStarView'],
  [
    UiId.MARTIAL_ARTS_EQUIP,
    'MartialArtsEquipView',
    (card) => MartialArtsEquipMgr.ins.checkIsShowEquip(card.battleType),
  ],
  [
    UiId.MARTIAL_ARTS_GEMSTONE,
    'MartialArtsGemstoneView',
    (card) => GemstoneModule.ins.checkIsShowStyle(card.battleType),
  ],
  [UiId.MARTIAL_ARTS_CULTIVATE, 'MartialArtsCultivateView', (card) => card.cultivationVo.isOpen()],
  [UiId.MARTIAL_ARTS_CAMP, 'MartialArtsGoodOrEvilView', (card) => card.campVo.isShowCamp()],
  [UiId.MARTIAL_ARTS_SKIN, 'MartialArtsSkinView', (card) => skinsOf(card.baseId).length > 0],
];

const isChoice = (param: unknown): param is CardChoice => typeof param === 'object' && !!param && 'onlyId' in param;

/** Opened without a card, as by a task: the first that is deployed, or else the best. */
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
      for (const event of events) this.regViewFun(source, event, this.updateView);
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

  override onShow(): void {
    this.addClick(this.preBtn, () => this.step('pre'));
    this.addClick(this.nextBtn, () => this.step('next'));
    this.addClick(this.bondBox, this.openBond);
    this.comView.setSelectHandler((uiId) => {
      this.tabId = uiId;
      this.drawCard();
    });
  }

  /** The index or the UI id of a tab and a `CardChoice`, as a pair. */
  override onRefresh(param?: unknown): void {
    const choice = [param].flat(3).find(isChoice) ?? firstCard();
    this.listType = choice?.type;
    MartialArtsSelectMgr.ins.setSelecOnlyId(choice?.onlyId);
    this.tabs = this.tabsOfCard();
    const named = this.tabs.findIndex(({ uiId }) => uiId === openSelector(param));
    this.comView.setData(this.tabs, named < 0 ? openSelector(param, 0) : named);
    this.updateView();
  }

  override onHide(): void {
    MartialArtsSelectMgr.ins.setSelecOnlyId(undefined);
  }

  private updateView(): void {
    if (!MartialArtsSelectMgr.ins.selectMartialArtsVo()) {
      this.closeSelf();
      return;
    }
    const tabs = this.tabsOfCard();
    if (tabs.length !== this.tabs.length || tabs.some(({ uiId }, index) => uiId !== this.tabs[index]?.uiId)) {
      const selected = this.comView.getCurTabData()?.uiId;
      this.tabs = tabs;
      this.comView.setData(
        tabs,
        Math.max(
          0,
          tabs.findIndex(({ uiId }) => uiId === selected),
        ),
      );
    }
    this.drawCard();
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

  private tabsOfCard(): TabData[] {
    const card = MartialArtsSelectMgr.ins.selectMartialArtsVo();
    const tabs = TABS.flatMap(([uiId, viewName, applies]) =>
      card && (!applies || applies(card)) ? tabByName(uiId, viewName) : [],
    );
    return tabs.filter((tab) => tab.checkIsShow());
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
