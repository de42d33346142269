import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image } from '#ui/layout/pieces';

const SettingSwitchH = bind(
  CBaseView,
  {
    trackImg: image(LookPicture.bar, { x: -4, y: 0, w: 96, h: 32, stretch: true }),
    bgImg: image(LookPicture.barFill, { x: -4, y: 0, w: 96, h: 32, stretch: true }),
    barImg: image(LookPicture.handle, { x: 0, y: 0, w: 56, h: 56 }),
  },
  { w: 112, h: 72 },
);

/** On or off. Its owner listens to the taps. */
@component('SettingSwitch')
export class SettingSwitch extends SettingSwitchH {
  get switch(): boolean {
    return this.bgImg.visible;
  }
  set switch(isOn: boolean) {
    this.bgImg.visible = isOn;
    this.barImg.x = isOn ? 20 : -28;
  }

  change(): void {
    this.switch = !this.switch;
  }
}
