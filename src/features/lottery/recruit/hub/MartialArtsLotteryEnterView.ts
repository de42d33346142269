import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { watchActivities } from '#features/activity/watchActivities';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { followLevel } from '#model/followLevel';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { TabContent } from '#ui/frames/TabContent';
import { TabData } from '#ui/frames/TabData';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { box, row, view } from '#ui/layout/pieces';
import { MartialArtsCampTypeLotteryView } from '../camp/MartialArtsCampTypeLotteryView';
import { HeroPermanentLotteryView } from '../permanent/HeroPermanentLotteryView';
import { HeroPermanentLotteryMgr } from '../pools/HeroPermanentLotteryMgr';
import { MartialArtsCampTypeLotteryMgr } from '../pools/MartialArtsCampTypeLotteryMgr';
import { unlessEnded } from '../pools/themes';
import { WishLotteryMgr } from '../pools/WishLotteryMgr';
import { ArtsDrawTab } from '../view/ArtsDrawTab';
import { WishLotteryView } from '../wish/WishLotteryView';
import { MartialArtsLotteryTabBtn } from './MartialArtsLotteryTabBtn';

/** Shows these currencies in the scene's head. */
type ShowWallet = (currencyTypes: TabData['currencyTypes']) => void;

const TABS_HEIGHT = 112;
const tabButton = () => view(() => MartialArtsLotteryTabBtn);

const MartialArtsLotteryEnterViewH = bind(
  CBaseView,
  {
    // Its picture reaches behind the tabs.
    viewBox: box({ wleft: 0, wright: 0, wtop: TABS_HEIGHT, wbottom: 0 }),
    // News runs above them.
    tabBox: row({ wcenterX: 0, wtop: 36, gap: 8 }, { item1: tabButton(), item2: tabButton(), item3: tabButton() }),
  },
  { w: 640, h: 1000 },
);

/** The tab of the martial arts, which has three of its own. */
@component('MartialArtsLotteryEnterView')
export class MartialArtsLotteryEnterView extends MartialArtsLotteryEnterViewH {
  private readonly subTabs = [
    subTab(UiId.HERO_NORMAL_LOTTERY, HeroPermanentLotteryView),
    subTab(UiId.MARTIAL_ARTS_WISH_LOTTERY, WishLotteryView),
    subTab(UiId.MARTIAL_ARTS_CAMP_LOTTERY, MartialArtsCampTypeLotteryView),
  ];
  private selected: SubTab | undefined;
  private showWallet: ShowWallet | undefined;

  static checkOpen(uiId: string, showTips = false): boolean {
    const hasPool = (has: boolean) => (showTips ? unlessEnded(has) : has);
    switch (uiId) {
      case UiId.HERO_NORMAL_LOTTERY:
        return HeroPermanentLotteryMgr.ins.isOpen(showTips);
      case UiId.MARTIAL_ARTS_WISH_LOTTERY:
        return WishLotteryMgr.ins.isOpen(showTips) && hasPool(!!WishLotteryMgr.ins.lotteryType);
      case UiId.MARTIAL_ARTS_CAMP_LOTTERY: {
        const camps = MartialArtsCampTypeLotteryMgr.ins;
        return camps.isOpen(showTips) && hasPool(camps.showLotteryTypes.length > 0);
      }
      default:
        return true;
    }
  }

  override onInit(): void {
    this.addListener(this.viewBox, NodeEvent.SIZE_CHANGED, () => this.selected?.content.fit());
  }

  override regView(): void {
    followLevel(this, this.updateTab);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.updateTab);
    watchActivities(this, this.updateTab);
  }

  onUpdate(showWallet: ShowWallet): void {
    this.showWallet = showWallet;
    const first = this.listedTabs.find(({ data }) => data.checkCanSelect());
    if (!first) App.log.error('武学招募入口已开，没有二级页签招募开启！！！！');
    void this.select(first);
  }

  onHideView(): void {
    this.selected?.content.hide();
    this.selected = undefined;
  }

  checkSelectView(uiId: string): boolean {
    return this.selected?.data.uiId === uiId;
  }

  getTabBtn(uiId: string): MartialArtsLotteryTabBtn | undefined {
    return this.slots[this.listedTabs.findIndex(({ data }) => data.uiId === uiId)];
  }

  /** Nothing before that tab was first selected. */
  getView(uiId: string): ArtsDrawTab | undefined {
    const made = this.subTabs.find(({ data }) => data.uiId === uiId)?.content.view;
    return made instanceof ArtsDrawTab ? made : undefined;
  }

  private get slots(): MartialArtsLotteryTabBtn[] {
    return [this.item1, this.item2, this.item3];
  }

  private get listedTabs(): SubTab[] {
    const uiIds = UiSettingLO.get(UiId.MARTIAL_ARTS_LOTTERY_ENTER)?.storageBoxData ?? [];
    return uiIds.flatMap((uiId) => this.subTabs.filter(({ data }) => data.uiId === uiId));
  }

  private updateTab(): void {
    const tabs = this.listedTabs;
    for (const [index, slot] of this.slots.entries()) {
      const tab = tabs[index];
      slot.visible = !!tab;
      if (!tab) continue;
      slot.setData(tab.data, () => tab !== this.selected && tab.data.checkCanSelect(true) && void this.select(tab));
      slot.setSelect(tab === this.selected);
    }
  }

  private async select(tab: SubTab | undefined): Promise<void> {
    this.onHideView();
    this.selected = tab;
    this.updateTab();
    this.showWallet?.(tab?.data.currencyTypes);
    await tab?.content.show(this.viewBox, tab.data);
    WindowMgr.ins.eventSelectViewEnd();
  }
}

interface SubTab {
  data: TabData;
  content: TabContent;
}

function subTab(uiId: UiId, tabView: new () => ArtsDrawTab): SubTab {
  const canSelect = (showTips: boolean) => MartialArtsLotteryEnterView.checkOpen(uiId, showTips);
  return { data: new TabData(uiId, tabView, undefined, canSelect), content: new TabContent() };
}
