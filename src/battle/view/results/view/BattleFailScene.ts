import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { BattleFailTemplate } from './BattleFailTemplate';
import { ResultScene } from './ResultScene';

const BattleFailSceneH = bind(ResultScene, { templateView: view(() => BattleFailTemplate, { x: 0, y: 48 }) });

/** Shows a defeat, with advice on how to become stronger. */
@component('BattleFailScene')
export class BattleFailScene extends BattleFailSceneH {
  override onRefresh(): void {
    if (!this.config) return;
    this.templateView.setData(this.config);
    if (this.config.autoClose()) this.countDown();
  }
}
