import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, list } from '#ui/layout/pieces';
import { InstallationModule } from '../InstallationModule';
import { InstallationMsg } from '../InstallationMsg';
import { InstallationStoreItem } from './InstallationStoreItem';

const InstallationStoreViewH = bind(CBaseView, {
  totalTF: label('', { size: TypeSize.large, color: Look.jade }),
  list: list(() => InstallationStoreItem, { empty: '建造矿场、茶园，便有产出' }),
});

/** What the homestead yields, resource by resource. */
@component('InstallationStoreView')
export class InstallationStoreView extends InstallationStoreViewH {
  override regView(): void {
    followOwned(this, this.onUpdate);
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.onUpdate);
  }

  override onShow(): void {
    this.onUpdate();
    this.list.scrollTo(0);
  }

  onUpdate(): void {
    this.list.array = InstallationModule.ins.getshowResInfos();
    this.totalTF.text = `经济总产值：${StringUtil.num2Wan(InstallationModule.ins.totalValue())}`;
  }
}
