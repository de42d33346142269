import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { Piece, type Place } from '#ui/layout/Piece';
import { SpineComponent } from '#ui/spine/SpineComponent';

/** Living art: a skeleton that plays "loop" and "enter" in turn. */
@component('AlternatingSpine')
export class AlternatingSpine extends SpineComponent {
  private shownName = '';

  override onDisable(): void {
    super.onDisable();
    this.stop();
  }

  /** False, and hidden, when there is no skeleton of that name: the still picture has to stay then. */
  alternate(name: string): boolean {
    if (name && name === this.shownName) return true;
    this.stop();
    if (!name || !LoaderConfig.hasAsset(name)) return false;
    this.shownName = name;
    this.visible = true;
    void this.initByUrl(name).then(() => {
      if (this.isValid && this.shownName === name) this.playInTurn('loop');
    });
    return true;
  }

  stop(): void {
    App.timer.clear(this, this.playInTurn);
    this.shownName = '';
    this.visible = false;
    this.stopAni();
  }

  private playInTurn(clip: string): void {
    const lengthMs = this.getAnimTime(clip);
    if (lengthMs <= 0) return;
    this.playAni(clip);
    App.timer.once(lengthMs, this, this.playInTurn, [clip === 'loop' ? 'enter' : 'loop']);
  }
}

export function alternatingSpine(place: Place = {}): Piece<AlternatingSpine> {
  const make = () => {
    const skeleton = new Node().addComponent(AlternatingSpine);
    skeleton.initComp();
    return skeleton;
  };
  return new Piece(make, { visible: false, ...place });
}

/** Loops a clip, and goes on when it does so already. Without a skeleton or a clip it is hidden. */
export function loopClip(skeleton: SpineComponent, name: string | undefined, clip: string | undefined): void {
  skeleton.visible = !!name && !!clip;
  if (!name || !clip) skeleton.stopAni();
  else if (skeleton.spineUrl !== name || skeleton.action !== clip || skeleton.isPause) {
    void skeleton.initByUrl(name);
    skeleton.playAni(clip, true);
  }
}

/** Shows a skeleton for the length of one clip. `onEnd` is called also when it can't be loaded. */
export async function playOnce(
  skeleton: SpineComponent,
  name: string,
  clip: string,
  onEnd?: () => void,
): Promise<void> {
  skeleton.visible = true;
  await skeleton.initByUrl(name);
  if (!skeleton.isValid) return;
  skeleton.playAni(clip);
  App.timer.once(skeleton.getAnimTime(clip), skeleton, endClip, [skeleton, onEnd]);
}

function endClip(skeleton: SpineComponent, onEnd?: () => void): void {
  if (!skeleton.isValid) return;
  skeleton.visible = false;
  onEnd?.();
}
