import { SpineBattleRoleAnimation } from '#battle/view/figure/SpineBattleRoleAnimation';
import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RoleSkinConfig } from '#model/player/RoleSkinConfig';
import { CavernEventConfigLO } from '#tables/cavern/CavernEventConfigLO';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { animated, box, image } from '#ui/layout/pieces';
import { CavernEventType } from '../CavernEventType';
import { CavernModule } from '../CavernModule';
import type { CavernEventRecord } from '../records';
import { PITCH, placeOf } from './place';

/** How long the fog flies into a censer. */
export const SWALLOW_MS = 1500;
const LEAVE = { alpha: 0, scaleX: 1.3, scaleY: 1.3 };
const LEAVE_MS = 300;

const HOVER = 'cavern_hover';

defineClip(HOVER, {
  duration: 2.4,
  wrapMode: 'loop',
  tracks: {
    '': {
      '+y': [
        [0, 0],
        [1.2, 6, 'sineInOut'],
        [2.4, 0, 'sineInOut'],
      ],
    },
  },
});

/** What stands on a cell. Monsters have figures. */
const PICTURES: Partial<Record<CavernEventType, string>> = {
  [CavernEventType.RANDOM_REWARD]: 'cavern_chest',
  [CavernEventType.BLESS]: 'cavern_shrine',
  [CavernEventType.RECOVER]: 'cavern_spring',
  [CavernEventType.CLEAR_SMOKE]: 'cavern_censer',
  [CavernEventType.OPEN_DOOR]: 'cavern_portal',
};

const CavernEventUnitH = bind(
  CBaseView,
  {
    glowImg: image('', { x: 0, y: -12, w: 140, h: 100 }),
    pictureImg: animated(image('', { x: 0, y: 12, w: 112, h: 112 }), HOVER),
    modelBox: box({ x: 0, y: -34, scale: 0.56 }),
  },
  PITCH,
);

/** What the player has found on a cell, until it is done. */
@component('CavernEventUnit')
export class CavernEventUnit extends CavernEventUnitH {
  private figure: SpineBattleRoleAnimation | undefined;
  /** Absent until it is first shown on this floor. */
  private type: CavernEventType | undefined;
  private isLeaving = false;

  override onShow(): void {
    this.pictureImg.getComponent(Animation)?.play();
  }

  /** On another floor nothing leaves in its own way: all is different at once. */
  reset(): void {
    const { node } = this;
    this.type = undefined;
    this.timer.clear(this, this.leave);
    App.Tween.clearAll(node);
    node.scaleXY(1, 1);
    node.alpha = 1;
    this.isLeaving = false;
  }

  show({ cell, eventId }: CavernEventRecord): void {
    const type = CavernModule.ins.getEventType(cell);
    const before = this.type;
    this.type = type;
    if (type === before) {
      this.node.active = type !== CavernEventType.EMPTY || this.isLeaving;
      return;
    }
    if (type === CavernEventType.EMPTY && before) {
      this.isLeaving = true;
      // A censer burns until it has all the fog.
      this.timer.once(before === CavernEventType.CLEAR_SMOKE ? SWALLOW_MS : 1, this, this.leave);
      return;
    }
    const { x, y } = placeOf(cell);
    this.node.pos(x, y);
    this.node.active = type !== CavernEventType.EMPTY;
    const isMonster = type === CavernEventType.MONSTER;
    this.modelBox.visible = isMonster;
    this.pictureImg.visible = !isMonster;
    this.pictureImg.skin = PICTURES[type] ?? '';
    this.glowImg.skin = isMonster ? 'cavern_glow_red' : 'cavern_glow_gold';
    if (isMonster) this.showMonster(CavernEventConfigLO.get(eventId)?.roleId ?? 0);
  }

  private leave(): void {
    App.Tween.to(this.node, LEAVE, LEAVE_MS, 'quadOut', () => {
      this.node.active = false;
      this.reset();
      this.type = CavernEventType.EMPTY;
    });
  }

  private showMonster(modelId: number): void {
    if (!this.figure) {
      this.figure = new SpineBattleRoleAnimation();
      this.figure.setToParent(this.modelBox);
    }
    RoleSkinConfig.showModel({ modelId }, this.figure);
  }
}
