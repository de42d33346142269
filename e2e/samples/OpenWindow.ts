import { component } from '#engine/scene/ClassRegistry';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, label, row, title } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

const LowerSceneH = bind(CBaseScene, {
  nameTF: label('山门', { size: 36, wtop: 40, wcenterX: 0 }),
  mapBtn: button('下山', { wbottom: 40, wcenterX: 0 }),
});

@component('SampleLowerScene')
class LowerScene extends LowerSceneH {}

const UpperWinH = bind(CBaseWin, {
  titleTF: title('问剑'),
  textTF: label('少侠留步，可敢与我一战？', { h: 200 }),
  bottomBox: row({ gap: 24 }, { refuseBtn: button('告辞'), fightBtn: button('应战', { main: true }) }),
});

@component('SampleUpperWin')
class UpperWin extends UpperWinH {
  override onShow(): void {
    this.addClick(this.refuseBtn, this.closeSelf);
  }
}

/** A window above a scene, opened as the game does it. */
export const sample: Sample = () => {
  LowerScene.openUI();
  UpperWin.openUI();
};
