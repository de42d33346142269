import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, label } from '#ui/layout/pieces';

const SHOWN_MS = 1200;
const FADE_MS = 50;
const MARGIN = 24;

const MartialArtsUpgradAttrChangeScenceH = bind(CBaseScene, {
  linesBox: backed(
    box({ wcenterX: 0, wbottom: 320, w: 216, h: 160 }, { linesTF: label('', { size: 28, color: '#b9f6a8' }) }),
    LookPicture.tips,
  ),
});

/** Lists for a moment, above the button that was pressed, what a card has just gained. Touches pass through it. */
@component('MartialArtsUpgradAttrChangeScence')
export class MartialArtsUpgradAttrChangeScence extends MartialArtsUpgradAttrChangeScenceH {
  override useSceneStack = false;
  override stopPropagation = false;
  CLOSE_PAGE_SOUND = false;

  /** Of two lists of the same attributes; nothing is shown when they are equal. */
  static showGains(before: readonly AttrValue[], after: readonly AttrValue[]): void {
    const gains = after.flatMap(({ type, value }, index) => {
      const old = before[index];
      return old?.type === type && old.value !== value ? { type, value: value - old.value } : [];
    });
    if (gains.length > 0) MartialArtsUpgradAttrChangeScence.openUI(gains);
  }

  override onShow(): void {
    App.audio.playEffect('zhaoshi_up');
    this.linesBox.alpha = 0;
  }

  override onRefresh(gains: readonly AttrValue[]): void {
    this.timer.clearAll(this);
    this.linesTF.text = AttributeMgr.getAttrStr(gains).join('\n');
    this.linesBox.h = this.linesTF.h + 2 * MARGIN;
    this.fadeTo(1);
    this.timer.once(SHOWN_MS, this, this.fadeTo, [0]);
    this.timer.once(SHOWN_MS + FADE_MS * gains.length, this, this.closeSelf);
  }

  override onHide(): void {
    App.Tween.clearAll(this.linesBox);
  }

  private fadeTo(alpha: number): void {
    App.Tween.clearAll(this.linesBox);
    App.Tween.to(this.linesBox, { alpha }, FADE_MS);
  }
}
