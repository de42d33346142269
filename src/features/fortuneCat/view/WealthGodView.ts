import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { InstallationModule } from '#features/homestead/buildings/InstallationModule';
import { InstallationMsg } from '#features/homestead/buildings/InstallationMsg';
import { FortuneCatConfigLO } from '#tables/smallEvents/FortuneCatConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import { FortuneCatParser } from '../FortuneCatParser';
import { WealthGodEntryItem } from './WealthGodEntryItem';

const WealthGodViewH = bind(
  CBaseView,
  { godBox: repeat(() => WealthGodEntryItem, { flow: 'row', gap: 8, w: 232, justify: 'start' }) },
  { flow: 'stack', w: 232, h: 120 },
);

/** The buttons of the cats that the player can visit, for the homestead's scene. */
@component('WealthGodView')
export class WealthGodView extends WealthGodViewH {
  override regView(): void {
    watchActivities(this, this.updateWin);
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.updateWin);
  }

  override onShow(): void {
    this.updateWin();
  }

  private updateWin(): void {
    const cats = FortuneCatConfigLO.getAll()
      .flatMap(({ id }) => ActivityModule.ins.getActivityVoById(id, FortuneCatParser) ?? [])
      .filter((cat) => cat.isShow());
    this.godBox.show(cats, (item, cat) => item.setData(cat));
  }
}
