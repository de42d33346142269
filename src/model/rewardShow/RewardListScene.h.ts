import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { anywhere, box, button, image, label, scroll, spine, title } from '#ui/layout/pieces';

/** All parts are placed from the middle of the screen, as the panel's height depends on its content. */
export const RewardListSceneH = bind(CBaseScene, {
  closeBox: anywhere(),
  contentBox: box(
    { wcenterX: 0, wcenterY: 40, w: 720, h: 0 },
    {
      bgImg: image('ui_hand_scroll', { x: 0, y: 0, w: 720, h: 160, stretch: true }),
      titleSpine: spine('gongxihuode', { x: 0, y: 0, scale: 1.2 }),
      titleTF: title('恭喜获得', { x: 0, y: 0, size: 44 }),
      panel: scroll({ x: 0, y: 0, w: 656, h: 110 }),
      cancelBtn: button('取消', { x: 0, y: 0, visible: false }),
      sureBtn: button('确定', { x: 0, y: 0, visible: false, main: true }),
      hintTF: label('点击任意处继续', { x: 0, y: 0, color: Look.deepPaper, visible: false }),
    },
  ),
  highlightSpine: spine('fx_baoguang_hong', { x: 0, y: 0, visible: false }),
});
