import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseScene } from '#ui/base/CBaseScene';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { LayerType } from '#ui/layers/LayerType';
import { NEWS_HEIGHT, NEWS_MOVES, placeNews } from '#ui/layers/newsTop';
import { ScreenMetrics } from '#ui/layers/ScreenMetrics';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, label } from '#ui/layout/pieces';
import type { MartialArtsUpgradView } from '../growth/level/MartialArtsUpgradView';

const SHOWN_MS = 1200;
const FADE_MS = 50;
const MARGIN = 32;

const MartialArtsUpgradAttrChangeScenceH = bind(CBaseScene, {
  lineBox: backed(
    box({ x: 0, y: 0, w: 240, h: NEWS_HEIGHT }, { lineTF: label('', { color: '#b9f6a8' }) }),
    LookPicture.tips,
  ),
});

/**
 * Tells for a moment what a card has just gained: beside the attributes of the levelling tab, which are the ones that
 * have changed, and elsewhere in the line of news. Touches pass through it.
 */
@component('MartialArtsUpgradAttrChangeScence')
export class MartialArtsUpgradAttrChangeScence extends MartialArtsUpgradAttrChangeScenceH {
  override useSceneStack = false;
  override stopPropagation = false;

  /** Shows what a card has gained between two lists of its attributes; nothing when they are equal. */
  static showGains(onlyId: number, before: readonly AttrValue[], after: readonly AttrValue[]): void {
    const gains = after.flatMap(({ type, value }, index) => {
      const old = before[index];
      return old?.type === type && old.value !== value ? { type, value: value - old.value } : [];
    });
    if (gains.length > 0) MartialArtsUpgradAttrChangeScence.openUI(gains, onlyId);
  }

  /** True while a line of gains can be read: other news waits for it. */
  static isTelling(): boolean {
    const shown = App.gui.getUI(MartialArtsUpgradAttrChangeScence) as MartialArtsUpgradAttrChangeScence | null;
    return !!shown?.visible && shown.lineBox.visible;
  }

  override regView(): void {
    this.regViewFun(WindowMgr.ins, NEWS_MOVES, this.keepClear);
  }

  override onShow(): void {
    App.audio.playEffect('zhaoshi_up');
    this.lineBox.alpha = 0;
  }

  override onRefresh(gains: readonly AttrValue[], onlyId: number): void {
    this.timer.clearAll(this);
    const isBeside = !!levellingTab()?.showGains(onlyId, gains, SHOWN_MS);
    this.lineBox.visible = !isBeside;
    if (!isBeside) this.showLine(gains);
    this.timer.once(SHOWN_MS, this, this.fadeTo, [0]);
    this.timer.once(SHOWN_MS + FADE_MS * gains.length, this, this.closeSelf);
  }

  override onHide(): void {
    App.Tween.clearAll(this.lineBox);
  }

  private showLine(gains: readonly AttrValue[]): void {
    // The fight power that is still announced is out of date: these gains change it once more.
    FightChangeScene.closeUI();
    this.lineTF.text = AttributeMgr.getAttrStr(gains).join('  ');
    this.lineBox.w = this.lineTF.w + 2 * MARGIN;
    this.keepClear();
    this.fadeTo(1);
  }

  private keepClear(): void {
    placeNews((top) => {
      this.lineBox.y = (ScreenMetrics.uiHeight - NEWS_HEIGHT) / 2 - top;
    });
  }

  private fadeTo(alpha: number): void {
    App.Tween.clearAll(this.lineBox);
    App.Tween.to(this.lineBox, { alpha }, FADE_MS);
  }
}

/** The levelling tab in the scene of a card, once it has been shown there. */
function levellingTab(): MartialArtsUpgradView | null {
  return (
    App.gui.getLayerByName(LayerType.UI)?.getComponentInChildren<MartialArtsUpgradView>('MartialArtsUpgradView') ?? null
  );
}
