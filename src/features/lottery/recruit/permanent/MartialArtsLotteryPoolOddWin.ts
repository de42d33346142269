import { component } from '#engine/scene/ClassRegistry';
import { InstallationModule } from '#features/homestead/buildings/InstallationModule';
import { lateModel } from '#model/lateModel';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { button, label, repeat, row, scroll, title } from '#ui/layout/pieces';
import { LotteryEnterScene } from '../hub/LotteryEnterScene';
import { HeroPermanentLotteryMgr, type LotteryTypeEntry } from '../pools/HeroPermanentLotteryMgr';
import { oddsOf } from '../pools/LotteryPool';
import { MartialArtsLotteryPoolOddItem } from './MartialArtsLotteryPoolOddItem';
import { MartialArtsLotteryRecordWin } from './MartialArtsLotteryRecordWin';

const MartialArtsLotteryPoolOddWinH = bind(CBaseWin, {
  titleTF: title('概率一览'),
  panel: scroll({ grow: false }, { groupBox: repeat(() => MartialArtsLotteryPoolOddItem, { w: 560, gap: 8 }) }),
  hintBox: row({}, { descTF: label('', { w: 400, wrap: true, align: 'left' }), goBtn: button('前往', { w: 144 }) }),
  recordBtn: button('绝学记录'),
});

/** The odds of a pool of the tower, and the building of the homestead that raises them. */
@component('MartialArtsLotteryPoolOddWin')
export class MartialArtsLotteryPoolOddWin extends MartialArtsLotteryPoolOddWinH {
  private entry: LotteryTypeEntry | undefined;
  private buildingId: number | undefined;

  override onShow(): void {
    this.addClick(this.recordBtn, () => this.entry && MartialArtsLotteryRecordWin.openUI(this.entry));
    this.addClick(this.goBtn, this.goToBuilding);
  }

  override onRefresh(entry: LotteryTypeEntry): void {
    this.entry = entry;
    const chooseType = HeroPermanentLotteryMgr.ins.pool(entry).oneLotteryLo?.chooseType;
    this.showHint(chooseType);
    this.groupBox.show(oddsOf(chooseType), (group, odds) => group.show(odds));
    fitScroll(this.node, this.panel, this.hintBox.visible ? 664 : 760);
  }

  private showHint(chooseType: string | undefined): void {
    const privilege = PrivilegeMgr.get(PrivilegeType.LOTTERY);
    this.buildingId = InstallationModule.ins.buildBaseId(privilege);
    const name = this.buildingId && InstallationModule.ins.getBaseIdLoData(this.buildingId)?.baseLo.name;
    this.hintBox.visible = !!name && privilege?.target === chooseType;
    if (name) this.descTF.text = `提升“${name}”等级，可以增加五星功法招募概率 `;
  }

  private goToBuilding(): void {
    if (this.buildingId === undefined) return;
    lateModel('InstallationUIMgr')?.openInstallationScene(true, this.buildingId);
    this.closeSelf();
    LotteryEnterScene.closeUI();
  }
}
