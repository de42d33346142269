import { ControlEvent } from '#engine/controls/ControlEvent';
import { component } from '#engine/scene/ClassRegistry';
import { DebugFloatBtn } from '#features/debug/DebugFloatBtn';
import { EquipModule } from '#features/equip/EquipModule';
import { PowerSavingMgr } from '#features/powerSaving/PowerSavingMgr';
import { App } from '#framework/App';
import {
  ImageQuality,
  type ImageQualityValue,
  LocalSettings,
  SettingFlag,
  type SettingFlagValue,
} from '#model/settings/LocalSettings';
import { fitView } from '#ui/layout/bind';
import type { SettingSwitch } from './SettingSwitch';
import { SettingViewH } from './SettingView.h';

/** Taps on the corner that do nothing; the next opens the developer's button. */
const IDLE_TAPS = 30;

/** Volumes, picture and switches. They hold at once, and are saved when the window closes. */
@component('SettingView')
export class SettingView extends SettingViewH {
  private debugTaps = 0;

  private get switches(): [SettingFlagValue, SettingSwitch][] {
    return [
      [SettingFlag.FRAME, this.frameSelect],
      [SettingFlag.POWER, this.powerSelect],
      [SettingFlag.SHAKE, this.shakeSelect],
      [SettingFlag.SAVING, this.powerSavingSelect],
    ];
  }

  override onInit(): void {
    this.musicSlider.node.on(ControlEvent.SLIDE, this, () => {
      App.audio.volumeMusic = this.musicSlider.progress;
    });
    this.soundSlider.node.on(ControlEvent.SLIDE, this, () => {
      App.audio.volumeEffect = this.soundSlider.progress;
    });
    for (const [flag, toggle] of this.switches) this.addClick(toggle, () => flip(flag, toggle));
    this.addClick(this.openDebugBox, () => this.debugTaps++ >= IDLE_TAPS && DebugFloatBtn.openView());
  }

  override onShow(): void {
    this.musicSlider.progress = LocalSettings.music;
    this.soundSlider.progress = LocalSettings.sound;
    for (const quality of Object.values(ImageQuality))
      this[quality].setHandler(this, () => this.chooseQuality(quality));
    this.showQuality();
    for (const [flag, toggle] of this.switches) toggle.switch = LocalSettings.hasFlag(flag);
    this.EQUIP.setHandler(this, this.flipEquip);
    this.EQUIP.isDefault = EquipModule.ins.isFightUpAutoStop;
    this.savingBox.visible = PowerSavingMgr.isUnlock();
    fitView(this.node);
  }

  override onHide(): void {
    this.debugTaps = 0;
    LocalSettings.save();
  }

  private chooseQuality(quality: ImageQualityValue): void {
    LocalSettings.setImageQuality(quality);
    this.showQuality();
  }

  private showQuality(): void {
    for (const quality of Object.values(ImageQuality)) this[quality].isDefault = LocalSettings.hasFlag(quality);
  }

  private flipEquip(): void {
    EquipModule.ins.changeEquipStopState();
    this.EQUIP.isDefault = EquipModule.ins.isFightUpAutoStop;
  }
}

function flip(flag: SettingFlagValue, toggle: SettingSwitch): void {
  if (flag === SettingFlag.SAVING && !PowerSavingMgr.isUnlock()) {
    App.tips.toast('暂未开放');
    return;
  }
  toggle.change();
  LocalSettings.setFlag(flag, toggle.switch);
  if (flag === SettingFlag.SAVING) PowerSavingMgr.setLock(!toggle.switch);
  else if (flag !== SettingFlag.SHAKE) App.appInfo.setFrameRate(LocalSettings.isFastFrame ? 60 : 30);
}
