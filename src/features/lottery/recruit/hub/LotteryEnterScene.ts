import { component } from '#engine/scene/ClassRegistry';
import { DartsModule } from '#features/darts/DartsModule';
import { DartsMsg } from '#features/darts/DartsMsg';
import { DartsLotteryView } from '#features/darts/lottery/DartsLotteryView';
import { PetModule } from '#features/pet/model/PetModule';
import { App } from '#framework/App';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { redKeyOf } from '#ui/frames/functionRed';
import { TabbedScene } from '#ui/frames/TabbedScene';
import type { TabView } from '#ui/frames/TabContent';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { box } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { PetLotteryView } from '../../companions/PetLotteryView';
import { ZhaoshiLotteryView } from '../../moves/ZhaoshiLotteryView';
import { LotteryNetCmd } from '../LotteryNetCmd';
import { HeroLotteryMgr } from '../pools/HeroLotteryMgr';
import { WishLotteryMgr } from '../pools/WishLotteryMgr';
import { MartialArtsLotteryEnterView } from './MartialArtsLotteryEnterView';

/** The view of each tab. The hub's row of `UiSettingLO` may list others, which get no tab. */
const TAB_VIEWS: Readonly<Record<string, () => new () => TabView>> = {
  [UiId.MARTIAL_ARTS_LOTTERY_ENTER]: () => MartialArtsLotteryEnterView,
  [UiId.ZHAOSHI_MODULE_LOTTERY]: () => ZhaoshiLotteryView,
  [UiId.PET_SUMMON]: () => PetLotteryView,
  [UiId.WEAPON_LOTTERY]: () => DartsLotteryView,
};

const OPEN_TESTS: Readonly<Record<string, () => boolean>> = {
  [UiId.HERO_LOTTERY]: () => HeroLotteryMgr.ins.isOpen(),
  [UiId.MARTIAL_ARTS_WISH_LOTTERY]: () => !!WishLotteryMgr.ins.lotteryType,
  [UiId.WEAPON_LOTTERY]: () => DartsModule.ins.CheckIsOpen(),
  [UiId.PET_SUMMON]: () => PetModule.ins.isOpen,
};

export const hubUiIds = (): readonly string[] => UiSettingLO.get(UiId.LOTTERY)?.storageBoxData ?? [];

const LotteryEnterSceneH = bind(TabbedScene, {
  maskNode: box({ sidedAlign: 0, w: 720, h: 1280, visible: false }),
});

/** The hub of all draws, a tab for each. */
@component('LotteryEnterScene')
export class LotteryEnterScene extends LotteryEnterSceneH {
  /** Without a tab's UI id it begins with the first that has a red point. */
  static override openUI(tab?: unknown): void {
    if (LotteryEnterScene.openLotteryUids().length > 0) super.openUI(tab);
  }

  static openLotteryUids(): string[] {
    return hubUiIds().filter((uiId) => ConditionMgr.checkConditionByUiId(uiId) && LotteryEnterScene.checkOpen(uiId));
  }

  static checkOpen(uiId: string): boolean {
    return OPEN_TESTS[uiId]?.() ?? true;
  }

  /** True from the tap on a draw until its result stands. */
  get isDrawing(): boolean {
    return LotteryNetCmd.ins.isLottery || this.maskNode.visible;
  }

  override onInit(): void {
    this.comView.isOpenAir = true;
  }

  override regView(): void {
    this.regViewFun(DartsModule.ins, DartsMsg.DARTS_LOTTERY_PLAYANI, this.showMask);
  }

  override onShow(): void {
    this.maskNode.visible = false;
    this.addClick(this.maskNode, () => App.tips.toast('正在招募中~~~'));
  }

  override onRefresh(tab?: unknown): void {
    const open = LotteryEnterScene.openLotteryUids();
    if (open.length === 0) {
      App.log.log('无开启的招募');
      this.timer.callLater(this, this.closeSelf);
      return;
    }
    const sortOf = (uiId: string) => UiSettingLO.get(uiId)?.sort ?? 0;
    const tabs = [...hubUiIds()]
      .sort((a, b) => sortOf(a) - sortOf(b))
      .flatMap((uiId) => this.tabOf(uiId))
      .filter((each) => each.checkIsShow());
    const asked = openSelector(tab, '');
    const isLit = (uiId: string) => {
      const row = UiSettingLO.get(uiId);
      return !!row && RedPointMgr.ins.getRedPointVod(redKeyOf(row)).checkLight();
    };
    const chosen = hubUiIds().includes(asked) ? asked : open.find(isLit);
    const index = tabs.findIndex(({ uiId }) => uiId === chosen);
    this.comView.setData(tabs, Math.max(0, index));
  }

  private tabOf(uiId: string): TabData[] {
    const tabView = TAB_VIEWS[uiId]?.();
    return tabView ? [new TabData(uiId, tabView, [this.showWallet])] : [];
  }

  /** Changes the currencies in the head, for a tab whose own tabs ask for different ones. */
  private readonly showWallet = (currencyTypes: TabData['currencyTypes']): void => {
    void this.comView.titleView.currencyBox.Show(currencyTypes);
  };

  private showMask(_event: string, told: unknown[] = []): void {
    this.maskNode.visible = !!openSelector(told.at(-1));
  }
}
