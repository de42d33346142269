import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, spine } from '#ui/layout/pieces';

export const BOX_SKELETON = 'baoxiang';
/** After this time the box has come to rest. */
const LANDED_MS = 500;

const PetDungeonFindBoxWInH = bind(
  CBaseWin,
  {
    foundTF: label('神通宝箱', { x: 0, y: 232, size: TypeSize.title, color: Look.gold }),
    hintTF: label('守宝之人已败，箱中神通任你挑选', { x: 0, y: 180, color: Look.deepPaper }),
    uiSpine: spine(BOX_SKELETON, { x: 0, y: -120, scale: 2.4 }),
    sureBtn: button('打开', { x: 0, y: -232, main: true }),
  },
  { frame: 'none', w: 720, h: 560 },
);

/** The box that an enemy has left. */
@component('PetDungeonFindBoxWIn')
export class PetDungeonFindBoxWIn extends PetDungeonFindBoxWInH {
  override modalClick = false;
  private hasLanded = false;
  private open: (() => void) | undefined;

  override onShow(onOpen: () => void): void {
    this.addClick(this.sureBtn, () => {
      if (!this.hasLanded) return;
      this.closeSelf();
      this.open?.();
    });
    this.open = onOpen;
    this.hasLanded = false;
    this.uiSpine.playAni('xiangzi4_enter');
    this.timer.once(LANDED_MS, this, () => {
      this.hasLanded = true;
    });
  }
}
