import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { PlayerModule } from '#model/player/PlayerModule';
import { ShakeComp } from '#ui/widgets/ShakeComp';
import type { ShowRewards } from '../TreasureBoxMsg';
import type { TreasureBoxVoData } from '../TreasureBoxVoData';
import { TreasureBoxAnimatinoTask } from './TreasureBoxAnimatinoTask';
import { TreasureBoxAnimationViewH } from './TreasureBoxAnimationView.h';

const IDLE = `${RoleAnimName.STAND}_kongshou`;
const STRIKE = 'skill_4501';
const SKILL = 'skill_xianglongshibazhang';
const BESIDE_CHESTS = -235;
const OUTSIDE = -552;
/** After this much of the blow the ground shakes and the chests burst. */
const BLOW_MS = 1800;
const LEAP_MS = 280;

/** The player's own hero comes, breaks the chests open with one great blow, and leaves when the rewards are closed. */
@component('TreasureBoxAnimationView')
export class TreasureBoxAnimationView extends TreasureBoxAnimationViewH {
  isPlaying = false;
  /** The show is over, or was cut short. */
  onTaskEnd: (() => void) | undefined;
  /** Still to be shown. */
  private viewResult: ShowRewards | undefined;
  private nextTaskFunction: (() => void) | undefined;

  override onShow(): void {
    const url = PlayerModule.ins.getPlayerModelURL();
    this.player.initComp();
    if (url) void this.player.initByUrl(url);
  }

  changeTreasureBoxAnimation({ id, lo, maxOpenAmount }: TreasureBoxVoData): void {
    this.chestRow.show(id, lo.quality, maxOpenAmount);
  }

  playAnimation(result: ShowRewards): void {
    this.isPlaying = true;
    this.viewResult = result;
    TreasureBoxAnimatinoTask.ins
      .addTasks(
        (next) => this.enter(next),
        (next) => this.strike(next),
        (next) => this.chestRow.open(next),
        (next) => this.showResult(next),
        (next) => this.leave(next),
      )
      .runTask(
        (next) => {
          this.nextTaskFunction = next;
        },
        () => this.end(),
      );
  }

  /** Ends the show at once; what it was to show is shown. */
  stop(): void {
    TreasureBoxAnimatinoTask.ins.clearTask();
    this.nextTaskFunction?.();
    for (const skill of [this.upSpine, this.downSpine]) skill.visible = false;
    this.player.visible = false;
  }

  private enter(next: () => void): void {
    this.player.x = BESIDE_CHESTS;
    this.player.visible = true;
    this.act(RoleAnimName.PARTNER_ENTER, next);
  }

  private strike(next: () => void): void {
    this.act(STRIKE);
    for (const [skill, clip] of [
      [this.upSpine, `${SKILL}_up`],
      [this.downSpine, `${SKILL}_down`],
    ] as const) {
      skill.visible = true;
      skill.playAni(clip);
    }
    this.timer.once(BLOW_MS, this, () => {
      this.shake();
      next();
    });
  }

  /** Shakes the view around the place where it stands by now. */
  private shake(): void {
    const shaker = this.getComponent(ShakeComp) ?? this.addComponent(ShakeComp);
    shaker.initBase(20, 5, 0, 5);
    shaker.launch();
  }

  private showResult(next?: () => void): void {
    const { viewResult } = this;
    this.viewResult = undefined;
    viewResult?.(next);
  }

  private leave(next: () => void): void {
    App.Tween.to(this.player.node, { x: OUTSIDE }, LEAP_MS);
    this.act(RoleAnimName.PLAYER_FLIP, () => {
      this.player.visible = false;
      next();
    });
  }

  /** Plays a clip of the hero, who then stands. A clip that is missing takes no time. */
  private act(clip: string, onEnd?: () => void): void {
    const { player } = this;
    player.playAni(clip);
    this.timer.once(player.getAnimTime(clip) || 1, this, () => {
      player.playAni(IDLE, true);
      onEnd?.();
    });
  }

  private end(): void {
    this.timer.clearAll(this);
    this.nextTaskFunction = undefined;
    this.isPlaying = false;
    this.chestRow.hide();
    this.showResult();
    this.onTaskEnd?.();
  }
}
