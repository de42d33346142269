import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { yuanOf } from '#features/payment/price';
import { captionOf, UiSettings } from '#main/opening/UiSettings';
import { ActivityBanner, type Banner } from '#model/cell/ActivityBanner';
import { TaskRow } from '#model/claim/TaskRow';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, repeat, view } from '#ui/layout/pieces';
import { AccumulateChargeParser } from './AccumulateChargeParser';
import { AccumulateChargeTabItem } from './AccumulateChargeTabItem';
import { ChargedBar } from './ChargedBar';
import { tierRows } from './tierRows';

type Looks = Omit<Banner, 'title'>;

const FIRST_LOOKS: Looks = { slogan: '聚沙成塔，积玉成山', color: 'gold', emblem: 'coins-pile' };
const FURTHER_LOOKS: Looks = { slogan: '千金散尽，绝学归来', color: 'purple', emblem: 'open-treasure-chest' };

const AccumulateChargeListViewH = bind(
  CBaseView,
  {
    tabContentBox: repeat(() => AccumulateChargeTabItem, { flow: 'row', gap: 8, h: 72 }),
    banner: view(() => ActivityBanner, { fill: true }),
    chargedBar: view(() => ChargedBar, { fill: true }),
    tierList: list(() => TaskRow),
  },
  { w: 560, h: 892, gap: 8 },
);

function runningBehind(uiId: string): AccumulateChargeParser | undefined {
  const parser = ActivityModule.ins.getActivityByUiId(uiId, AccumulateChargeParser);
  return parser && parser.reminTime > 0 ? parser : undefined;
}

/** The accumulated charges behind the children of a UI id, with a row of tabs for them. */
@component('AccumulateChargeListView')
export class AccumulateChargeListView extends AccumulateChargeListViewH {
  private uiId = '';
  private selected: string | undefined;

  override onInit(): void {
    this.banner.timeTF.setTemplate('活动时间：$1');
  }

  override regView(): void {
    watchActivities(this, this.upView);
  }

  onUpdate(uiId: string): void {
    this.uiId = uiId;
    this.onSelect(undefined);
  }

  /** Shows the charge behind this UI id; without one the first. */
  private onSelect(uiId: string | undefined): void {
    this.selected = uiId;
    this.upView();
    this.tierList.scrollTo(0);
  }

  private upView(): void {
    const box = UiSettingLO.get(this.uiId);
    if (!box || !this.visible) return;
    const tabs = UiSettings.childrenOf(box).filter(({ id }) => runningBehind(id));
    const current = tabs.find(({ id }) => id === this.selected) ?? tabs[0];
    this.selected = current?.id;
    this.tabContentBox.show(tabs, (item, tab) => item.setData(tab, tab === current, () => this.onSelect(tab.id)));

    const parser = current && runningBehind(current.id);
    if (!parser) {
      this.banner.timeTF.set(undefined);
      return;
    }
    this.banner.show({
      ...(current.id === box.storageBoxData?.[0] ? FIRST_LOOKS : FURTHER_LOOKS),
      title: captionOf(current),
      bestReward: parser.accumulateRewLos.at(-1)?.rewards?.item1st,
      endTime: parser.endTime,
    });
    this.chargedBar.show(parser);
    this.tierList.array = tierRows(parser, ({ needMoney }) => ({ text: `累计充值达到${yuanOf(needMoney)}元` }));
  }
}
