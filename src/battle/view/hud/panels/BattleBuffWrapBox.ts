import { component } from '#engine/scene/ClassRegistry';
import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { BattleUnitData } from '../../actors/BattleUnitData';
import { BattleBuffIconItem } from './BattleBuffIconItem';

const STEP = 44;

const BattleBuffWrapBoxH = bind(CBaseView, { buffPrefab: template(() => BattleBuffIconItem) }, { w: 304, h: 40 });

/** The buff icons of a fighter, starting at the screen's edge. With many icons they are closer together. */
@component('BattleBuffWrapBox')
export class BattleBuffWrapBox extends BattleBuffWrapBoxH {
  isMirrored = false;
  private readonly icons: BattleBuffIconItem[] = [];

  updateMark(unit: BattleUnitData): void {
    const marks = [...unit.cornerMark].filter(([effectId]) => EffectShowConfigLO.get(effectId)?.cornermarkURL);
    const room = this.node.w - STEP;
    const step = Math.min(STEP, room / (marks.length - 1 || 1));
    UIUtil.simpleReuse(this.node, this.icons, this.buffPrefab, marks, BattleBuffIconItem);
    for (const [index, [effectId, count]] of marks.entries()) {
      const icon = this.icons[index];
      icon.updateMark(effectId, count);
      icon.x = (index * step - room / 2) * (this.isMirrored ? -1 : 1);
    }
  }
}
