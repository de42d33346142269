import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { watchActivities } from '#features/activity/watchActivities';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { TaskRow } from '#model/claim/TaskRow';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, list, title } from '#ui/layout/pieces';
import { openBanquet } from '../ItemWishParser';
import { sharedGoalRow } from './sharedGoalRow';

const GalaMainServerAchWinH = bind(CBaseWin, {
  titleTF: title('共襄盛宴'),
  numTF: label('', { color: Look.fadedInk }),
  achList: list(() => TaskRow, { h: 736 }),
});

/** All goals that the players of the server reach together. One tap claims whatever waits. */
@component('GalaMainServerAchWin')
export class GalaMainServerAchWin extends GalaMainServerAchWinH {
  static override openUI(): void {
    if (openBanquet()) super.openUI();
  }

  override regView(): void {
    watchActivities(this, this.redraw);
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityGlobalInfo, this.redraw);
  }

  override onRefresh(): void {
    this.redraw();
    this.achList.scrollTo(0);
  }

  private redraw(): void {
    const parser = openBanquet();
    if (!parser) {
      this.closeSelf();
      return;
    }
    this.numTF.text = `全服已添${parser.shared.value}坛`;
    this.achList.array = parser.serverAchLosSort.map(({ goal }) =>
      sharedGoalRow(
        parser,
        goal,
        () => parser.drawShared(),
        () => this.goToVat(),
      ),
    );
  }

  private goToVat(): void {
    StorageBoxMgr.openBox(UiId.GALA, UiId.GALA_MAIN);
    this.closeSelf();
  }
}
