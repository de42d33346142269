import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followLevel } from '#model/followLevel';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { animated, box, image, label } from '#ui/layout/pieces';
import { HangAutoBossMgr } from '../HangAutoBossMgr';

defineClip('HangAutoBossTurn', {
  tracks: {
    '': {
      angle: [
        [0, 0],
        [2, -360],
      ],
    },
  },
});

const HangAutoBossBtnH = bind(
  CBaseView,
  {
    warpBox: box(
      { x: 0, y: 0, w: 208, h: 72 },
      {
        tabletImg: image('main_tablet', { x: 8, y: 0, w: 192, h: 48, stretch: true }),
        isAutoImg: image('', { x: -72, y: 0, w: 128, h: 128 }),
        circleAnim: animated(image('menu_cycle', { x: -72, y: 0, w: 64, h: 64 }), 'HangAutoBossTurn'),
        autoTF: label('', { x: 28, y: 0, w: 128, size: TypeSize.small, stroke: '#000000' }),
      },
    ),
  },
  { w: 208, h: 72 },
);

/** The switch of the auto challenge. */
@component('HangAutoBossBtn')
export class HangAutoBossBtn extends HangAutoBossBtnH {
  override regView(): void {
    this.addClick(this.warpBox, this.toggle);
    this.regViewFun(HangModule.ins, HangMsg.ATTACK_END, this.onShow);
    followLevel(this, this.onShow);
  }

  override onShow(): void {
    const { auto } = HangAutoBossMgr.ins;
    this.warpBox.visible = HangAutoBossMgr.ins.isOffered();
    this.isAutoImg.visible = auto;
    if (auto) this.isAutoImg.skin = 'result_rays';
    this.circleAnim.gray = !auto;
    this.autoTF.text = auto ? '关卡自动中...' : '关卡闯关';
    this.autoTF.fontColor = auto ? '#FFFFFF' : '#B4B4B4';
    this.autoTF.strokeColor = auto ? '#000000' : '#2C2C2C';
    const turning = this.circleAnim.getComponent(Animation);
    if (!auto) turning?.stop();
    else if (!turning?.playing) turning?.playLoop();
  }

  private toggle(): void {
    const mgr = HangAutoBossMgr.ins;
    if (mgr.auto) mgr.setAuto(false);
    else if (HangModule.ins.checkIsAllAttack()) App.tips.toast('已通关全部关卡');
    else if (mgr.checkOpen(true) && !mgr.checkLevelLimit()) mgr.setAuto(true);
  }
}
