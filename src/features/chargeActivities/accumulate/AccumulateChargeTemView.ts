import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityTab } from '#features/activity/storage/ActivityTab';
import { yuanOf } from '#features/payment/price';
import { ActivityBanner, type BannerLook } from '#model/cell/ActivityBanner';
import { TaskRow } from '#model/claim/TaskRow';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { AccumulateChargeParser } from './AccumulateChargeParser';
import { ChargedBar } from './ChargedBar';
import { tierRows } from './tierRows';

/** The look of the event whose tab it is. */
export interface ChargeTabLook extends BannerLook {
  /** The text of its countdown; "$1" is the time left. */
  timeText?: string;
  /** What the button of a tier says that is not reached. */
  goText?: string;
  /** Where it leads; to the gifts when left out. */
  onGo?: () => void;
}

const FESTIVAL: ChargeTabLook = { slogan: '盛会同欢，多充多得', color: 'red', emblem: 'chest' };

/** One amount and its reward, as wide as the tab. */
@component('AccumulateChargeTemItem')
class AccumulateChargeTemItem extends bind(TaskRow, {}, { w: 640 }) {}

const AccumulateChargeTemViewH = bind(
  ActivityTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    chargedBar: view(() => ChargedBar, { fill: true }),
    tierList: list(() => AccumulateChargeTemItem),
  },
  { w: 640, h: 1000, gap: 8 },
);

/** An accumulated charge as a tab of a storage box. */
@component('AccumulateChargeTemView')
export class AccumulateChargeTemView extends AccumulateChargeTemViewH {
  private look = FESTIVAL;

  override onSelectShow(uiId: string, look = FESTIVAL): void {
    this.look = look;
    super.onSelectShow(uiId);
    this.tierList.scrollTo(0);
  }

  protected override redraw(): void {
    const parser = ActivityModule.ins.getActivityByUiId(this.uiId, AccumulateChargeParser);
    if (!parser?.isOpen()) {
      this.banner.timeTF.set(undefined);
      return;
    }
    const { timeText = '剩余时间：$1', goText = '前往充值', onGo, ...look } = this.look;
    this.banner.timeTF.setTemplate(timeText);
    this.banner.show({
      ...look,
      bestReward: parser.accumulateRewLos.at(-1)?.rewards?.item1st,
      endTime: parser.endTime,
    });
    this.chargedBar.show(parser);
    this.tierList.array = tierRows(parser, ({ needMoney }) => ({
      text: `再充值${yuanOf(Math.max(0, needMoney - parser.accumulateNum))}元可领取`,
      goText,
      ...(onGo && { onGo }),
    }));
  }
}
