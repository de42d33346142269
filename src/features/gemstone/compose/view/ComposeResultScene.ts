import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { darken } from '#ui/layout/darken';
import { Look } from '#ui/layout/look';
import { anywhere, box, label, repeat, spine, title } from '#ui/layout/pieces';
import { MarGemstoneCompositeSuccessRewItem } from './MarGemstoneCompositeSuccessRewItem';

const ComposeResultSceneH = bind(CBaseScene, {
  closeBtn: anywhere(),
  contentBox: box(
    { wcenterX: 0, wcenterY: 0, w: 640, h: 640 },
    {
      lightSpine: spine('', { x: 0, y: 32, scale: 2, alpha: 0.35 }),
      titleTF: title('', { x: 0, y: 264, size: 72, color: Look.gold, stroke: Look.ink }),
      remainTF: label('', { x: 0, y: 168, size: 28, color: Look.deepPaper }),
      rewBox: repeat(() => MarGemstoneCompositeSuccessRewItem, {
        flow: 'row',
        x: 0,
        y: -8,
        w: 640,
        h: 248,
        gap: 32,
        justify: 'center',
      }),
      hintTF: label('点击空白处关闭', { x: 0, y: -240, color: Look.deepPaper }),
    },
  ),
});

/** Base of the panels that tell what came of composing, over the screen where it was tried. */
export class ComposeResultScene extends ComposeResultSceneH {
  override useSceneStack = false;

  override onInit(): void {
    darken(this.closeBtn);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, this.closeSelf);
  }
}
