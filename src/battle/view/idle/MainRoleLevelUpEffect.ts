import { Animation } from '#engine/animation/Animation';
import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { createClip, defineClip } from '#ui/animation/clips';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { title } from '#ui/layout/pieces';
import { SpineAnimation } from '#ui/spine/SpineAnimation';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { isIdleWatched } from './isIdleWatched';

const TEXT_CLIP = 'playerUpgrudeTextEnter';
const TEXT_DELAY_MS = 1200;
const TEXT_Y = 316;

defineClip(TEXT_CLIP, {
  tracks: {
    '': {
      alpha: [
        [0, 0],
        [0.1, 1],
        [0.9, 1],
        [1.2, 0],
      ],
      y: [
        [0, TEXT_Y - 60],
        [0.25, TEXT_Y, 'backOut'],
        [1.2, TEXT_Y + 24],
      ],
    },
  },
});

/** Shows an effect around the hero for each new level, one after the other, when the player can see it. */
export class MainRoleLevelUpEffect extends ActorComponent<BattleActorBase> {
  private readonly effectOne = new SpineAnimation('shengjie_zhujue');
  private readonly effectTwo = new SpineAnimation('shengji_2');
  private readonly levelTF = title('', { size: 50, color: '#FFFD7D', stroke: '#000000' }).make('label');
  private readonly textAnimation = this.levelTF.addComponent(Animation);
  /** The last level that was shown. */
  private oldLevel = 0;
  private isAnnouncing = false;

  protected override onAdd(actor: BattleActorBase): void {
    const { effectOne, effectTwo, levelTF } = this;
    this.oldLevel = PlayerModule.ins.level;
    actor.effectLayers?.addToDown(effectOne);
    actor.effectLayers?.addToUp(effectTwo);
    effectOne.visible = effectTwo.visible = false;
    // Not added to the effects, as these are mirrored with the figure.
    actor.addChild(levelTF);
    levelTF.node.layer = actor.layer;
    levelTF.node.name = 'label';
    levelTF.stroke = 4;
    levelTF.alpha = 0;
    this.textAnimation.addClip(createClip(TEXT_CLIP));
    this.textAnimation.on(Animation.FINISHED, this, this.onAnnounced);
    PlayerModule.ins.on(PlayerMsg.PLAYER_LEVEL_CHANGE, this, this.announce);
    WindowMgr.ins.on(WindowMgr.CLOSE_DIALOG, this, this.announce);
    WindowMgr.ins.on(WindowMgr.CLOSE_FULL, this, this.announce);
  }

  protected override onClear(): void {
    PlayerModule.ins.off(PlayerMsg.PLAYER_LEVEL_CHANGE, this, this.announce);
    WindowMgr.ins.off(WindowMgr.CLOSE_DIALOG, this, this.announce);
    WindowMgr.ins.off(WindowMgr.CLOSE_FULL, this, this.announce);
    App.timer.clearAll(this);
    this.levelTF.removeSelf();
  }

  private announce(): void {
    if (this.isAnnouncing || !isIdleWatched() || this.oldLevel >= PlayerModule.ins.level) return;
    this.isAnnouncing = true;
    this.levelTF.text = `${++this.oldLevel}级`;
    this.effectOne.visible = this.effectTwo.visible = true;
    this.effectOne.playAni('enter');
    this.effectTwo.playAni('animation');
    App.audio.playEffect(Sounds.ui_zjsj);
    App.timer.once(TEXT_DELAY_MS, this, this.showLevel);
  }

  private showLevel(): void {
    this.textAnimation.play();
  }

  private onAnnounced(): void {
    this.isAnnouncing = this.effectOne.visible = this.effectTwo.visible = false;
    this.announce();
  }
}
