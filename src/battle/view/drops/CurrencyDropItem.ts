import { Animation } from '#engine/animation/Animation';
import type { ClipContent, ClipTracks } from '#engine/animation/AnimationClip';
import { component } from '#engine/scene/ClassRegistry';
import { oneOf } from '#framework/core/numbers';
import { createClip, defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import type { NXImage } from '#ui/widgets/NXImage';

/** The final position of each of the four pieces, by clip. */
const SCATTERS = {
  dropScatterWide: [-84, -30, 36, 90],
  dropScatterLeft: [-104, -62, -18, 40],
  dropScatterRight: [-44, 14, 58, 108],
};
const CLIPS = Object.keys(SCATTERS);

for (const [name, places] of Object.entries(SCATTERS)) defineClip(name, scatter(places));

const piece = () => image('', { x: 0, y: 0, w: 40, h: 40 });

/** The currency from a dismantled piece of gear: four pieces that jump apart. */
@component('CurrencyDropItem')
export class CurrencyDropItem extends bind(CBaseView, { img0: piece(), img1: piece(), img2: piece(), img3: piece() }) {
  get imgs(): NXImage[] {
    return [this.img0, this.img1, this.img2, this.img3];
  }

  setSkin(skin: string): void {
    // Coins on the ground have a picture with a shadow.
    for (const img of this.imgs) img.skin = skin === 'tiny_CURRENCY_0' ? 'tiny_CURRENCY_0_yy' : skin;
  }

  /** Settles when the pieces are on the ground. */
  play(skin: string): Promise<void> {
    this.setSkin(skin);
    const animation = this.getComponent(Animation) ?? this.addComponent(Animation);
    if (animation.clips.length === 0) animation.clips = CLIPS.map(createClip);
    animation.play(oneOf(CLIPS));
    return new Promise((resolve) => animation.once(Animation.FINISHED, null, () => resolve()));
  }

  hide(): void {
    this.visible = false;
    for (const img of this.imgs) img.pos(0, 0);
  }
}

function scatter(places: readonly number[]): ClipContent {
  const jump = (x: number, index: number): ClipTracks => ({
    x: [
      [0, 0],
      [0.45, x],
    ],
    y: [
      [0, 0],
      [0.2, 70 + 25 * (index % 2), 'sineOut'],
      [0.45, 0, 'sineIn'],
    ],
  });
  return { duration: 0.7, tracks: Object.fromEntries(places.map((x, index) => [`img${index}`, jump(x, index)])) };
}
