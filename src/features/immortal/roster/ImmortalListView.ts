import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { box, closeButton, image, repeat, scroll, view } from '#ui/layout/pieces';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import type { NXImage } from '#ui/widgets/NXImage';
import { ImmortalModule } from '../ImmortalModule';
import { ImmortalMsg } from '../ImmortalMsg';
import { ImmortalItem } from './ImmortalItem';

const ImmortalListViewH = bind(
  CBaseScene,
  {
    bgImg: image('bg_xianyuan', { x: 0, y: 0 }),
    titleView: view(() => CommonFullTitle, {}, { uiid: UiId.IMMORTAL }),
    panel: scroll(
      { horizontal: true, grow: true, pad: 24 },
      { cardBox: repeat(() => ImmortalItem, { flow: 'row', gap: 16 }) },
    ),
    barBox: box({ fill: true, h: 104 }, { closeBtn: closeButton({ x: -312, y: 0 }) }),
  },
  { gap: 0 },
);

/** All immortals, as hanging scrolls side by side. */
@component('ImmortalListView')
export class ImmortalListView extends ImmortalListViewH {
  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
  }

  override regView(): void {
    this.regViewFun(ImmortalModule.ins, ImmortalMsg.IMMORTA_MODULE_INFO, this.updateView);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.updateView);
    followLevel(this, this.updateView);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.updateView();
    this.panel.scrollToLeft();
  }

  getImmortalBtn(id: number): NXImage | undefined {
    return this.cardBox.items[ImmortalModule.ins.immortalVos.findIndex(({ lo }) => lo.id === id)]?.diImg;
  }

  private updateView(): void {
    this.cardBox.show(ImmortalModule.ins.immortalVos, (card, immortal, index) => card.setData(immortal, index));
    this.panel.content?.getComponent(Layout)?.updateLayout();
  }
}
