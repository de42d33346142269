import { App } from '#framework/App';
import { BattleBuffDetailView } from '#ui/tips/BattleBuffDetailView';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Sample } from '../Sample';

/** Tips beside the middle of the screen. */
export const sample: Sample = async () => {
  const trait = { name: '寒毒入体', skillDesc: '每次出手后失去百分之三的气血，持续三个回合，可叠加两层。' };
  await TipsMgr.show(App.gui.uiRoot, BattleBuffDetailView, trait);
};
