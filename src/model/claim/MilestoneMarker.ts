import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { type Claimable, ClaimableCell } from './ClaimableCell';

export interface Milestone {
  threshold: number;
  /** Shown in place of the threshold's number: "第3天". */
  text?: string;
  /** Leave it out where rows beside the bar show the rewards. */
  prize?: Claimable;
}

/** Size of the glow. A larger one would be cut off by the `scroll` around the bar. */
const GLOW = 144;

const MilestoneMarkerH = bind(CBaseView, {
  prizeCell: view(() => ClaimableCell, { x: 0, y: 0, scale: 0.8 }),
  pointImg: image('', { x: 0, y: 0, w: 88, h: 40, stretch: true }),
  thresholdTF: label('', { x: 0, y: 0, size: TypeSize.small }),
});

/** One milestone on its bar: the threshold on a plate, and the prize above or beside it. */
@component('MilestoneMarker')
export class MilestoneMarker extends MilestoneMarkerH {
  override onInit(): void {
    this.prizeCell.glowImg.size(GLOW, GLOW);
  }

  show({ threshold, text, prize }: Milestone, isReached: boolean, isUpright: boolean): void {
    this.thresholdTF.text = text ?? `${threshold}`;
    this.thresholdTF.fontColor = isReached ? Look.paper : Look.fadedInk;
    this.pointImg.w = Math.max(56, this.thresholdTF.w + 28);
    this.pointImg.skin = isReached ? 'ui_milestone' : 'ui_milestone_off';
    this.prizeCell.visible = !!prize;
    this.prizeCell.pos(isUpright ? 104 : 0, isUpright ? 0 : 72);
    if (prize) this.prizeCell.setData(prize);
  }
}
