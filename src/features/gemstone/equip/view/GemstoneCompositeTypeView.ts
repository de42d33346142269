import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { RecipeNav } from '../../compose/view/RecipeNav';
import type { GemLevel } from '../../model/gemRows';
import { EquipGemstoneCompositeMgr } from '../EquipGemstoneCompositeMgr';

/** The recipes of the compose tab, with a red point on those that can be made now. */
@component('GemstoneCompositeTypeView')
export class GemstoneCompositeTypeView extends RecipeNav {
  protected override levelText(level: number): string {
    return `${StringUtil.getChineseNum(level)}级`;
  }

  protected override getRedState(recipe: GemLevel): boolean {
    return EquipGemstoneCompositeMgr.ins.checkRed(recipe);
  }
}
