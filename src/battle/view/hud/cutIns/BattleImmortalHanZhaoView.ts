import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { animated, box, image, spine } from '#ui/layout/pieces';
import type { ImmortalInfo } from '../../../sim/data/BattleInitInfo';
import { isAttackerId } from '../../round/sides';

const SKELETON = 'hanzhao_hongyan';
const STAY_MS = 1500;
const LEAVE_MS = 251;

defineClip('BattleImmortalShow', {
  tracks: {
    '': {
      alpha: [
        [0, 0],
        [0.2, 1],
      ],
      y: [
        [0, 402],
        [0.25, 442, 'quadOut'],
      ],
    },
  },
});
defineClip('BattleImmortalHide', {
  tracks: {
    '': {
      alpha: [
        [0, 1],
        [0.25, 0],
      ],
    },
  },
});

const BattleImmortalHanZhaoViewH = bind(CBaseView, {
  lowerSpine: spine('', { x: 0, y: 443 }),
  anim: animated(
    box(
      { x: 0, y: 442 },
      { bgImg: image('', { x: 0, y: 0, w: 144, h: 144 }), txtImg: image('', { x: 0, y: -84, scale: 0.9 }) },
    ),
    'BattleImmortalShow',
    'BattleImmortalHide',
  ),
  upperSpine: spine('', { x: 0, y: 442 }),
});

/** Shows an immortal when her passive takes effect. */
@component('BattleImmortalHanZhaoView')
export class BattleImmortalHanZhaoView extends BattleImmortalHanZhaoViewH {
  play(info: ImmortalInfo | undefined): void {
    const row = info && ImmortalBaseConfigLO.get(info.immortalId ?? 0);
    if (!row) return;
    const isLeft = isAttackerId(info.id);
    this.upperSpine.node.scaleX = isLeft ? 1 : -1;
    this.upperSpine.x = isLeft ? -380 : 380;
    this.lowerSpine.x = isLeft ? -365 : 183;
    this.anim.x = isLeft ? -274 : 274;
    this.visible = true;
    this.bgImg.skin = `img_hy_hz_d${row.id}`;
    this.txtImg.skin = `img_hy_hz_z${row.id}`;
    for (const [skeleton, action] of [
      [this.upperSpine, 'up'],
      [this.lowerSpine, 'down'],
    ] as const) {
      if (!skeleton.spineUrl) void skeleton.initByUrl(SKELETON);
      skeleton.playAni(action);
    }
    this.anim.getComponent(Animation)?.play('BattleImmortalShow');
    this.timer.clearAll(this);
    this.timer.once(STAY_MS, this, this.leave);
  }

  private leave(): void {
    this.anim.getComponent(Animation)?.play('BattleImmortalHide');
    this.timer.once(LEAVE_MS, this, this.vanish);
  }

  private vanish(): void {
    this.anim.getComponent(Animation)?.stop();
    this.visible = false;
  }
}
