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
  private drawStill: ((isAlive: boolean) => void) | undefined;

  override onEnable(): void {
    super.onEnable();
    this.begin();
  }

  /** `shownName` stays: a new skeleton, or a list that moves the cell, disables this for a moment only. */
  override onDisable(): void {
    super.onDisable();
    App.timer.clear(this, this.playInTurn);
  }

  /** `drawStill` is called at once, and again when the skeleton has come: until then the still picture has to stay. */
  alternate(name: string, drawStill: (isAlive: boolean) => void): void {
    if (!name || name !== this.shownName) this.exchange(name);
    this.drawStill = drawStill;
    drawStill(this.isAlive);
  }

  override showLate(name: string): void {
    void this.initByUrl(name).then(() => this.begin());
  }

  stop(): void {
    App.timer.clear(this, this.playInTurn);
    this.shownName = '';
    this.drawStill = undefined;
    this.visible = false;
    this.stopAni();
  }

  private get isAlive(): boolean {
    return !!this.shownName && this.spineData?.name === this.shownName;
  }

  private exchange(name: string): void {
    this.stop();
    if (!name || !LoaderConfig.hasAsset(name)) return;
    this.shownName = name;
    this.initComp();
    this.showLate(name);
  }

  /** Begins to play. The view stays hidden until its skeleton has come: it may still hold that of another card. */
  private begin(): void {
    if (!this.isAlive) return;
    this.drawStill?.(true);
    this.visible = true;
    if (this.node.activeInHierarchy) this.playInTurn('loop');
  }

  private playInTurn(clip: string): void {
    const lengthMs = this.getAnimTime(clip);
    if (lengthMs <= 0) return;
    this.playAni(clip);
    App.timer.once(lengthMs, this, this.playInTurn, [clip === 'loop' ? 'enter' : 'loop']);
  }
}

export function alternatingSpine(place: Place = {}): Piece<AlternatingSpine> {
  return new Piece(() => new Node().addComponent(AlternatingSpine), { visible: false, ...place });
}
