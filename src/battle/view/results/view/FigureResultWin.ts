import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { FigureResultConfig } from '../FigureResultConfig';
import { BattleFailTemplate } from './BattleFailTemplate';
import { BattleWinTemplate } from './BattleWinTemplate';
import { FigureView } from './FigureView';
import { ResultScene } from './ResultScene';

const PLACE = { x: 0, y: 48 };

const FigureResultWinH = bind(ResultScene, {
  winView: view(() => BattleWinTemplate, PLACE),
  failView: view(() => BattleFailTemplate, PLACE),
  figureView: view(() => FigureView),
});

/** The result of a battle about a number. */
@component('FigureResultWin')
export class FigureResultWin extends FigureResultWinH {
  declare protected config: FigureResultConfig | null;

  override onRefresh(): void {
    const { config } = this;
    if (!config) return;
    const { isWin } = config;
    const template = isWin ? this.winView : this.failView;
    this.winView.visible = isWin;
    this.failView.visible = !isWin;
    template.viewBox.addChildAt(this.figureView.node, 0);
    this.figureView.show(config.figures(), config);
    template.setData(config);
    if (config.autoClose()) this.countDown();
  }

  redraw(config: FigureResultConfig): void {
    if (this.config !== config) return;
    this.figureView.show(config.figures(), config);
    (this.winView.visible ? this.winView : this.failView).fitBand();
  }
}
