import { component } from '#engine/scene/ClassRegistry';
import { WealthGodView } from '#features/fortuneCat/view/WealthGodView';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { FlyTargetType } from '#model/fly/flyTypes';
import { followLevel } from '#model/followLevel';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { currencyPanel } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { box, countdown, image, label, view } from '#ui/layout/pieces';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { InstallationTaskModel } from '../../buildings/InstallationTaskModel';
import { PlantStoreWin } from '../../plant/view/PlantStoreWin';
import { TimeQueueModule } from '../../queues/TimeQueueModule';
import { TimeQueueMsg } from '../../queues/TimeQueueMsg';
import { TimeQueueStateView } from '../../queues/TimeQueueStateView';
import { TimeQueueType } from '../../queues/TimeQueueType';
import { InstallationTaskBarView } from './InstallationTaskBarView';

const PLATE = { w: 232, h: 72 };
const medal = (emblem: string) => image(`menu_${emblem}`, { x: -84, y: 0, w: 72, h: 72 });
const plate = () => image(LookPicture.plate, { x: 16, y: 0, w: 200, h: 48, stretch: true });
const value = { x: -40, y: 0, w: 148, align: 'left', color: Look.paper } as const;

/** Its plates begin below the line of news. */
const InstallationMainViewH = bind(
  CBaseView,
  {
    resoureBtn: box(
      { wleft: 8, wtop: 136, ...PLATE },
      { storePlateImg: plate(), storeImg: medal('granary'), resoureNumTF: label('', value) },
    ),
    stateBtn: box(
      { wleft: 8, wtop: 216, ...PLATE },
      {
        queuePlateImg: plate(),
        queueImg: medal('hammer-nails'),
        stateTF: label('空闲中', value),
        waitTF: countdown('$1', value),
      },
    ),
    currencyBox: currencyPanel({ wright: 8, wtop: 24, justify: 'end' }),
    catView: view(() => WealthGodView, { wleft: 0, wtop: 296 }),
    taskView: view(() => InstallationTaskBarView, { wleft: 8, wbottom: 16 }),
  },
  { w: 720, h: 1136 },
);

/** Over the map: what the homestead yields, who builds, and what to do next. */
@component('InstallationMainView')
export class InstallationMainView extends InstallationMainViewH {
  override regView(): void {
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.onUpdate);
    this.regViewFun(TimeQueueModule.ins, TimeQueueMsg.TIME_QUEUE_UPDATE, this.onUpdate);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_STEP, this.showTaskBar);
    followLevel(this, this.showTaskBar);
  }

  override onShow(): void {
    CommonFlyEffect.setTarget(FlyTargetType.INSTALLATION, this.resoureBtn);
    this.setTap(() => PlantStoreWin.openUI(), this.resoureBtn);
    this.setTap(() => TimeQueueStateView.openUI(), this.stateBtn);
    void this.currencyBox.Show(UiSettingLO.get(UiId.INSTALLATION)?.currencyTypes);
    this.onUpdate();
    this.showTaskBar();
  }

  onUpdate(): void {
    this.resoureNumTF.text = `产出 ${StringUtil.num2Wan(InstallationModule.ins.totalValue())}`;
    const next = TimeQueueModule.ins.getUseMinTimeQueue(TimeQueueType.INSTALLATION);
    this.stateTF.visible = !next;
    this.waitTF.set(next?.endTime, () => this.onUpdate());
  }

  private showTaskBar(): void {
    this.taskView.visible = InstallationTaskModel.ins.isOpen();
  }
}
