import { Animation } from '#engine/animation/Animation';
import type { ClipTracks } from '#engine/animation/AnimationClip';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { createClip, defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { animated, box, image, spine } from '#ui/layout/pieces';

/** An animation from `scale` at `from` to the final size at `to`, both in seconds. */
function arrive(from: number, to: number, scale: number, ease: 'backOut' | 'quadIn'): ClipTracks {
  const size = [
    [from, scale],
    [to, 1, ease],
  ] as const;
  return {
    alpha: [
      [from, 0],
      [from + 0.08, 1],
    ],
    scaleX: size,
    scaleY: size,
  };
}

// The stroke is drawn first, then the characters appear one after the other, and the light comes with the second.
defineClip('ResultCrestWin', {
  tracks: {
    '': {
      '+y': [
        [0.24, 0],
        [0.27, -10],
        [0.33, 0],
        [0.42, 0],
        [0.45, -16],
        [0.56, 0, 'backOut'],
      ],
    },
    strokeImg: {
      scaleX: [
        [0, 0],
        [0.18, 1, 'circOut'],
      ],
    },
    firstImg: { ...arrive(0.08, 0.24, 3, 'quadIn'), angle: [[0, 0]] },
    secondImg: { ...arrive(0.26, 0.42, 3, 'quadIn'), angle: [[0, 0]] },
    emblemImg: arrive(0.4, 0.7, 0.3, 'backOut'),
    lightBox: arrive(0.4, 0.8, 0.2, 'backOut'),
  },
});
defineClip('ResultCrestFail', {
  tracks: {
    strokeImg: {
      scaleX: [
        [0, 0],
        [0.4, 1, 'circOut'],
      ],
    },
    firstImg: arrive(0.1, 0.5, 1.3, 'quadIn'),
    secondImg: {
      ...arrive(0.1, 0.5, 1.3, 'quadIn'),
      angle: [
        [0.7, 0],
        [1, -10, 'backOut'],
      ],
    },
    emblemImg: {
      alpha: [
        [0.3, 0],
        [0.9, 0.7],
      ],
      scaleX: [[0, 1]],
      scaleY: [[0, 1]],
    },
  },
});
defineClip('ResultRays', {
  wrapMode: 'loop',
  tracks: {
    '': {
      angle: [
        [0, 0],
        [24, -360],
      ],
    },
  },
});

const ResultCrestH = bind(
  CBaseView,
  {
    lightBox: box(
      { x: 0, y: 40 },
      {
        raysImg: animated(image('result_rays', { x: 0, y: 0, w: 880, h: 880 }), 'ResultRays'),
        uiSpine: spine('ui_result_guang', { x: 0, y: 0, scale: 2.2 }),
      },
    ),
    emblemImg: image('', { x: 0, y: 104, w: 300, h: 300 }),
    strokeImg: image('', { x: 0, y: -8, w: 640, h: 136 }),
    firstImg: image('', { x: -88, y: 0, w: 216, h: 216 }),
    secondImg: image('', { x: 88, y: 0, w: 216, h: 216 }),
  },
  { w: 640, h: 216 },
);

/** "Victory" or "defeat" in large characters, with a sound. */
@component('ResultCrest')
export class ResultCrest extends ResultCrestH {
  private animation: Animation | undefined;

  play(isWin: boolean): void {
    this.lightBox.visible = isWin;
    this.emblemImg.skin = isWin ? 'result_swords' : 'result_broken';
    this.emblemImg.gray = !isWin;
    this.strokeImg.skin = isWin ? 'result_stroke_win' : 'result_stroke_fail';
    this.firstImg.skin = isWin ? 'result_sheng' : 'result_shi';
    this.secondImg.skin = isWin ? 'result_li' : 'result_bai';
    if (isWin) {
      this.raysImg.getComponent(Animation)?.play();
      this.uiSpine.playAni('loop', true);
    }
    if (!this.animation) {
      this.animation = this.node.addComponent(Animation);
      this.animation.clips = ['ResultCrestWin', 'ResultCrestFail'].map(createClip);
    }
    this.animation.play(isWin ? 'ResultCrestWin' : 'ResultCrestFail');
    App.audio.playEffect(isWin ? Sounds.battle_win : Sounds.battle_fail);
  }
}
