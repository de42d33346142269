import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { App } from '#framework/App';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, repeat, row, view } from '#ui/layout/pieces';
import { RebornPalaceParser } from '../RebornPalaceParser';
import { RebornPalaceLayerItem } from './RebornPalaceLayerItem';
import { RebornPalaceWin } from './RebornPalaceWin';

const RebornPalaceTaskViewH = bind(
  CBaseView,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    layerBox: repeat(() => RebornPalaceLayerItem, { flow: 'column', gap: 0, w: 560, h: 576 }),
    bottomBox: row(
      { fill: true, h: 80, gap: 8 },
      {
        roundTitleTF: label('轮次', { color: Look.fadedInk }),
        roundTF: label('', { w: 72, align: 'left', size: TypeSize.large, color: Look.cinnabar }),
        showTF: label('', { grow: true, align: 'right' }),
        costImg: image('', { w: 40, h: 40 }),
        gotoBtn: button('前往', { w: 176, main: true }),
      },
    ),
  },
  { w: 560, h: 892, gap: 12 },
);

/** The tower of a palace. */
@component('RebornPalaceTaskView')
export class RebornPalaceTaskView extends RebornPalaceTaskViewH {
  private activityId = 0;

  override regView(): void {
    watchActivities(this, this.upView);
  }

  override onShow(): void {
    this.addClick(this.gotoBtn, () => this.parser?.rebornPalaceModule.tasksDatas.at(-1)?.openFun?.exe());
  }

  onUpdate(activityId: number): void {
    this.activityId = activityId;
    this.upView();
  }

  private get parser(): RebornPalaceParser | undefined {
    return ActivityModule.ins.getActivityVoById(this.activityId, RebornPalaceParser);
  }

  private upView(): void {
    if (!this.activityId || !this.visible) return;
    const { parser } = this;
    if (!parser?.isOpen()) {
      RebornPalaceWin.closeUI();
      App.tips.toast('活动已结束');
      return;
    }
    const model = parser.rebornPalaceModule;
    const layers = [...model.tasksDatas].reverse();
    this.banner.show({
      title: '六道轮回',
      slogan: '登顶六层，再入轮回',
      color: 'purple',
      emblem: 'pagoda',
      bestReward: layers[0]?.rewards?.item1st,
      endTime: parser.endTime,
      onEnd: () => RebornPalaceWin.closeUI(),
    });
    this.layerBox.show(layers, (item, layer) => item.setData(layer, model));
    this.roundTF.text = `${model.round}/${model.baseLO?.roundLimit ?? 0}`;
    this.showTF.text = model.baseLO?.desc.split(':')[0] ?? '';
    this.costImg.skin = model.baseLO?.costImg ?? '';
  }
}
