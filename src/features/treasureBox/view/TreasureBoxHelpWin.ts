import { component } from '#engine/scene/ClassRegistry';
import { InstallationModule } from '#features/homestead/buildings/InstallationModule';
import { InstallationUIMgr } from '#features/homestead/map/InstallationUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { button, label, richText, scroll, title } from '#ui/layout/pieces';
import { TreasureBoxModule } from '../TreasureBoxModule';
import { TreasureBoxScene } from './TreasureBoxScene';

const MOST_HEIGHT = 560;

const TreasureBoxHelpWinH = bind(CBaseWin, {
  titleTF: title('宝匣加成'),
  descTF: label('', { wrap: true }),
  panel: scroll({ h: MOST_HEIGHT }, { descHtml: richText('', { w: 544 }) }),
  goBtn: button('前往', { main: true }),
});

/** What each kind of box holds, and what the homestead adds to it. */
@component('TreasureBoxHelpWin')
export class TreasureBoxHelpWin extends TreasureBoxHelpWinH {
  override onShow(): void {
    this.addClick(this.goBtn, this.toBuilding);
    const building = this.baseId === undefined ? undefined : InstallationModule.ins.getBaseIdLoData(this.baseId);
    this.descTF.text = building ? `提升“${building.baseLo.name}”等级，可以增加每次开宝箱时的单份奖励` : '';
    this.descHtml.text = TreasureBoxModule.ins
      .getBoxs()
      .map(({ id, lo }, index) => `${index + 1}.${lo.boxDesc}${bonusLine(id)}`)
      .join('<br/><br/>');
    fitScroll(this.node, this.panel, MOST_HEIGHT);
  }

  /** The kind of building that grants the bonus. */
  private get baseId(): number | undefined {
    return InstallationModule.ins.buildBaseId(PrivilegeMgr.get(PrivilegeType.BOX_ADDITION));
  }

  private toBuilding(): void {
    const { baseId } = this;
    if (baseId === undefined) return;
    InstallationUIMgr.ins.openInstallationScene(true, baseId);
    this.closeSelf();
    TreasureBoxScene.closeUI();
  }
}

function bonusLine(boxId: number): string {
  const bonuses = PrivilegeMgr.get(PrivilegeType.BOX_ADDITION)?.getPrivileges() ?? [];
  const bonus = bonuses.find(({ target }) => target === `${boxId}`);
  if (!bonus) return '';
  return `<br/><color=#2a9315>获得的奖励除功法外的道具奖励额外+${StringUtil.num2Per2(bonus.selfValue)}</color>`;
}
