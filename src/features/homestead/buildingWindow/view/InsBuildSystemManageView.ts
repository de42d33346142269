import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { enterInfos } from '../staffing';
import { InsBuildSystemManageItem } from './InsBuildSystemManageItem';

const InsBuildSystemManageViewH = bind(CBaseView, { list: list(() => InsBuildSystemManageItem) }, { w: 640, h: 600 });

/** Of the hall: who works where in the whole homestead. */
@component('InsBuildSystemManageView')
export class InsBuildSystemManageView extends InsBuildSystemManageViewH {
  override regView(): void {
    const { INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_UPDATE_LEVEL } = InstallationMsg;
    this.regViewFun(InstallationModule.ins, [INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_UPDATE_LEVEL], this.redraw);
    followReconnection(this, this.redraw);
  }

  onUpdate(): void {
    this.redraw();
    this.list.scrollTo(0);
  }

  private redraw(): void {
    this.list.array = enterInfos();
  }
}
