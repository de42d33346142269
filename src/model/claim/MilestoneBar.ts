import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, prefabOf } from '#ui/layout/bind';
import { progress } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { type Milestone, MilestoneMarker } from './MilestoneMarker';
import { type FillRule, fillBetween } from './milestoneFill';

/** Distance from the bar's lower or left edge to the middle of its track. */
const TRACK_INSET = { lying: 24, upright: 48 };

const MilestoneBarH = bind(CBaseView, { trackBar: progress({ x: 0, y: 0 }) });

/**
 * A bar with milestones at even distances. It lies from left to right, or stands and fills from the top or from the
 * bottom. With more milestones than fit it grows, and needs a `scroll` around it.
 */
@component('MilestoneBar')
export class MilestoneBar extends MilestoneBarH {
  isUpright = false;
  /** An upright bar fills from the bottom. */
  isRising = false;
  /** The least distance between two milestones. Beside a list, use the distance of its rows. */
  pitch = 104;
  fillRule: FillRule = fillBetween;
  private readonly markers: MilestoneMarker[] = [];
  private givenLength: number | undefined;
  private thresholds: readonly number[] = [];

  /** `milestones` are sorted by rising thresholds. */
  show(value: number, milestones: readonly Milestone[]): void {
    const { isUpright, trackBar } = this;
    const count = milestones.length;
    this.givenLength ??= isUpright ? this.h : this.w;
    const length = Math.max(this.givenLength, count * this.pitch);
    this[isUpright ? 'h' : 'w'] = length;

    this.thresholds = milestones.map(({ threshold }) => threshold);
    trackBar.visible = count > 0;
    if (count > 0) {
      trackBar.w = this.distanceOf(count);
      trackBar.node.angle = isUpright ? (this.isRising ? 90 : -90) : 0;
      this.place(trackBar, trackBar.w / 2);
      this.fillTo(value);
    }

    UIUtil.simpleReuse(this, this.markers, prefabOf(MilestoneMarker), milestones, (marker: MilestoneMarker, index) => {
      const milestone: Milestone = marker.dataSource;
      marker.show(milestone, value >= milestone.threshold, isUpright);
      this.place(marker, this.distanceOf(index + 1));
    });
  }

  /** Moves only the track, for a value that is counting up. The milestones follow at the next `show`. */
  fillTo(value: number): void {
    const { trackBar, thresholds } = this;
    if (thresholds.length > 0) trackBar.progress = this.distanceOf(this.fillRule(value, thresholds)) / trackBar.w;
  }

  /** The filled part of the bar's whole length, 0 to 1, for anything beside it that fills, too. */
  get filled(): number {
    const { trackBar } = this;
    return trackBar.visible ? (trackBar.progress * trackBar.w) / (this.isUpright ? this.h : this.w) : 0;
  }

  /** The marker of a milestone, for guides. */
  markerAt(index: number): MilestoneMarker | undefined {
    return this.markers[index];
  }

  /** Each milestone stands in the middle of its section, so the way to the first is half as long. */
  private distanceOf(passed: number): number {
    const length = this.isUpright ? this.h : this.w;
    return (length / this.thresholds.length) * (passed < 1 ? passed / 2 : passed - 0.5);
  }

  private place(part: { pos(x: number, y: number): unknown }, distance: number): void {
    const height = this.isRising ? distance - this.h / 2 : this.h / 2 - distance;
    if (this.isUpright) part.pos(TRACK_INSET.upright - this.w / 2, height);
    else part.pos(distance - this.w / 2, TRACK_INSET.lying - this.h / 2);
  }
}
