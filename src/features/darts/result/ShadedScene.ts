import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { darken } from '#ui/layout/darken';
import { Look } from '#ui/layout/look';
import type { Place } from '#ui/layout/Piece';
import { anywhere, label, title } from '#ui/layout/pieces';

const ShadedSceneH = bind(CBaseScene, { closeBtn: anywhere() });

/** Base of the scenes that show a result over the screen where it was won. A tap anywhere goes on. */
export class ShadedScene extends ShadedSceneH {
  override useSceneStack = false;

  override onInit(): void {
    darken(this.closeBtn);
    this.addClick(this.closeBtn, this.onTap);
  }

  protected onTap(): void {
    this.closeSelf();
  }
}

export const resultTitle = (text: string) => title(text, { size: 64, color: Look.gold, stroke: Look.ink });

export const goOnHint = (place: Place = {}) => label('点击任意处继续', { color: Look.deepPaper, ...place });
