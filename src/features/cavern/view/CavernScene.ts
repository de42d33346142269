import { component } from '#engine/scene/ClassRegistry';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { AdvertisementType } from '#features/advertisement/AdvertisementType';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { CavernGlobalSettingLO } from '#tables/cavern/CavernGlobalSettingLO';
import { CavernRelicConfigLO } from '#tables/cavern/CavernRelicConfigLO';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { CavernMgr } from '../CavernMgr';
import { CavernModule } from '../CavernModule';
import { CavernMsg } from '../CavernMsg';
import { CavernNetCmd } from '../CavernNetCmd';
import type { CavernGroundUnit } from './CavernGroundUnit';
import { CavernSceneH } from './CavernScene.h';

const staminaCode = () => CavernGlobalSettingLO.FamlHrlie_EXPLORE_COSTS?.code ?? 0;

/** The cavern: its map, the stamina that exploring costs, and the blessing that the player bears. */
@component('CavernScene')
export class CavernScene extends CavernSceneH {
  static override async openUI(): Promise<void> {
    const open = ifStillHere(() => super.openUI());
    if (await CavernMgr.ins.enterGame()) open();
  }

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
    this.addClick(this.lineupBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_MAIN_DEPLOY));
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override regView(): void {
    const changes = [CavernMsg.INFO, CavernMsg.MOVE, CavernMsg.EVENT_COMPLETE];
    this.regViewFun(CavernModule.ins, changes, this.showBlessing);
    this.regViewFun(VitalityModule.ins, VitalityModule.VITALITY_CHANGE, this.showStamina);
    this.regViewFun(AdvertisementModule.ins, AdvertisementModule.ADVERTISEMENT_TIMES_UPDATE, this.showVideo);
  }

  override onShow(): void {
    this.titleView.setData(UiId.CAVERN);
    this.staminaLine.showStamina(staminaCode(), null);
    this.showStamina();
    this.jumpBox.isDefault = CavernMgr.ins.jumpAni;
    this.jumpBox.setHandler(this, (isOn) => {
      CavernMgr.ins.jumpAni = isOn;
    });
    this.showVideo();
    this.showBlessing();
  }

  /** A cell that a guide has the player explore. */
  getCell(): CavernGroundUnit | undefined {
    return this.mapView.getHiddenUnit();
  }

  private showStamina(): void {
    const kind = VitalityModule.ins.GetVitality(staminaCode());
    this.staminaBar.progress = kind?.limit ? Math.min(1, kind.Value / kind.limit) : 0;
  }

  private showVideo(): void {
    const type = AdvertisementType.CAVERN;
    this.advBtn.setData({
      type: AdvertisementModule.ins.residueAdTimes(type) > 0 ? type : undefined,
      text: `补充体力+${CavernGlobalSettingLO.FamlHrlie_ADVERTISMENT_REWARD?.amount ?? 0}`,
      mayWatch: () => !CavernNetCmd.ins.videoLock.isLocked,
      onWatched: () => CavernNetCmd.ins.drawAdvertisement(),
    });
  }

  private showBlessing(): void {
    const relic = CavernRelicConfigLO.get(CavernModule.ins.getBuffIds()[0] ?? 0);
    this.buffBox.visible = !!relic;
    if (!relic) return;
    this.buffImg.skin = relic.icon;
    this.buffTF.text = relic.name;
    this.buffDescTF.text = relic.descs?.[0] ?? '';
  }
}
