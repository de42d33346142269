import { GemstoneNetCmd } from '../GemstoneNetCmd';
import { GemstoneModule } from '../model/GemstoneModule';

/** Activates the card's style or raises it by one level, if its gems and the player's means allow it. */
export function meditate(cardId: number, onDone?: () => void): void {
  const model = GemstoneModule.ins;
  const style = model.gemstoneStyleInfo(cardId);
  const next = model.nextStyleLO(cardId);
  if (!style || style.curLevel < style.maxLevel || !model.reaches(cardId, next)) return;
  if (next?.costItems?.isEnough(true) === false) return;
  if (style.active) GemstoneNetCmd.ins.styleLevelUp(cardId, onDone);
  else GemstoneNetCmd.ins.styleUnlock(cardId, style.baseId, onDone);
}
