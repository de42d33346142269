import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { clamp } from '#framework/core/numbers';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';
import { fitView } from '../layout/bind';
import { HelpWinH } from './HelpWin.h';

/** Greatest height of the text. A longer one scrolls. */
const MAX_HEIGHT = 620;
const MIN_HEIGHT = 96;

/** The window with the help text of a function. */
@component('HelpWin')
export class HelpWin extends HelpWinH {
  /** `helpId` is the id of a row of the help texts. */
  static override openUI(helpId: string): void {
    super.openUI(helpId);
  }

  override onRefresh(helpId?: string): void {
    const row = helpId ? HelpConfigLO.get(helpId) : undefined;
    if (!row) return;
    this.addListener(this.descHtml, NodeEvent.SIZE_CHANGED, this.fit);
    this.nameTF.text = row.desc;
    this.descHtml.text = row.content;
    this.fit();
    this.panel.scrollToTop();
  }

  /** Called again when pictures in the text have been loaded. */
  private fit(): void {
    this.panel.node.h = clamp(this.descHtml.h, MIN_HEIGHT, MAX_HEIGHT);
    fitView(this.node);
  }
}
