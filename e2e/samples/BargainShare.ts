import { CutAKnifeModule } from '#features/cutAKnife/CutAKnifeModule';
import { CutAKnifeShareWin } from '#features/cutAKnife/view/CutAKnifeShareWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  CutAKnifeShareWin.openUI(CutAKnifeModule.ins.curCutAKnifeParser());
};
