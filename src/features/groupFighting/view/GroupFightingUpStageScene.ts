// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseScene } from '#ui/base/CBaseScene';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { anywhere, box, image, label, spine, view } from '#ui/layout/pieces';
import { shownStage } from '../stages';
import { GroupFightingStageItem } from './GroupFightingStageItem';

/** The badge appears this long before the effect ends. */
const OVERLAP_MS = 1000;
const LIGHT_MS = 100;
/** After this time the scene can be closed, whatever has failed to load. */
const LONGEST_SHOW_MS = 10_000;

const shade = () => image('main_mask', { sidedAlign: -256, w: 720 });

const GroupFightingUpStageSceneH = bind(CBaseScene, {
  // Through a single shade the words of the window below would shine behind the stage's name.
  shadeImg: shade(),
  duskImg: shade(),
  closeBox: anywhere(),
  diSpine: spine('fx_duanweijinji', { x: 0, y: 40, scale: 2 }),
  contentBox: box(
    { x: 0, y: 0, w: 560, h: 480 },
    {
      stageItem: view(() => GroupFightingStageItem, { x: 0, y: 40, scale: 1.4 }),
      stageTF: label('', { x: 0, y: -152, w: 480, size: TypeSize.title, ...ON_PICTURE }),
    },
  ),
  enterSpine: spine('fx_duanweijinji', { x: 0, y: 40, scale: 2 }),
});

/** A promotion on its own: the effect first, then the badge. */
@component('GroupFightingUpStageScene')
export class GroupFightingUpStageScene extends GroupFightingUpStageSceneH {
  override useSceneStack = false;
  private canClose = false;

  static override openUI(stageId: number): void {
    WindowMgr.addPopUp(this, null, LayerType.UI_UP, stageId);
  }

  override onInit(): void {
    this.addClick(this.closeBox, () => this.canClose && this.closeSelf());
  }

  override onRefresh(stageId: number): void {
    const { row, name } = shownStage(stageId);
    this.canClose = this.contentBox.visible = this.diSpine.visible = false;
    this.stageItem.setData(row, false);
    this.stageTF.text = name;
    this.enterSpine.visible = true;
    this.enterSpine.playAni('enter');
    this.timer.once(Math.max(0, this.enterSpine.getAnimTime('enter') - OVERLAP_MS), this, this.showStage);
    this.timer.once(LONGEST_SHOW_MS, this, this.letClose);
  }

  private showStage(): void {
    this.enterSpine.visible = false;
    this.contentBox.visible = true;
    this.timer.once(LIGHT_MS, this, () => {
      this.diSpine.visible = true;
      this.diSpine.playAni('animation');
      this.timer.once(this.diSpine.getAnimTime('animation'), this, this.letClose);
    });
  }

  private letClose(): void {
    this.diSpine.visible = false;
    this.contentBox.visible = this.canClose = true;
  }
}
