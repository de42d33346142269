import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { clamp } from '#framework/core/numbers';
import { TimerMgr } from '#framework/time/TimerMgr';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { animated, box, image, label, progress } from '#ui/layout/pieces';

defineClip('markerHover', {
  wrapMode: 'pingPong',
  tracks: {
    '': {
      y: [
        [0, 0],
        [0.9, 12, 'sineInOut'],
      ],
    },
  },
});

export interface Marker {
  /** A medallion, or a thing in a bubble. */
  picture: string;
  /** How much of the thing waits. */
  amount?: string;
  /** When the next one comes; none does while there is no room. */
  progress?: { endTime: number; totalMs: number } | undefined;
  /** There is no room for more: the bubble gleams. */
  isFull?: boolean;
  onTap(): unknown;
}

const FULL_COLOR = '#FFCF5C';
const BUBBLE = { w: 104, h: 120 };

const BuildingMarkerH = bind(
  CBaseView,
  {
    hoverBox: animated(
      box(
        { x: 0, y: 0, ...BUBBLE },
        {
          bubbleImg: image('home_bubble', { x: 0, y: 0, ...BUBBLE }),
          iconImg: image('', { x: 0, y: 16, w: 64, h: 64 }),
          amountTF: label('', { x: 0, y: -8, w: 96, size: TypeSize.small, ...ON_PICTURE }),
          unitBar: progress({ x: 0, y: -28, w: 56, h: 12 }),
        },
      ),
      'markerHover',
    ),
  },
  BUBBLE,
);

/** What the player can do next at a building, hovering beside its roof. */
@component('BuildingMarker')
export class BuildingMarker extends BuildingMarkerH {
  override onInit(): void {
    this.hoverBox.getComponent(Animation)?.play();
  }

  show({ picture, amount = '', progress, isFull = false, onTap }: Marker): void {
    const isThing = !picture.startsWith('home_mark');
    this.visible = true;
    this.bubbleImg.visible = isThing;
    this.bubbleImg.color = isFull ? FULL_COLOR : '#FFFFFF';
    this.iconImg.skin = picture;
    this.iconImg.size(isThing ? 64 : 88, isThing ? 64 : 88);
    this.amountTF.text = amount;
    this.unitBar.visible = progress !== undefined;
    this.timer.clear(this, this.fill);
    if (progress) {
      this.timer.frameLoop(1, this, this.fill, [progress]);
      this.fill(progress);
    }
    this.setTap(onTap);
  }

  /** By the clock, which runs on while the game rests. */
  private fill({ endTime, totalMs }: { endTime: number; totalMs: number }): void {
    this.unitBar.progress = 1 - clamp((endTime - TimerMgr.time) / totalMs, 0, 1);
  }
}
