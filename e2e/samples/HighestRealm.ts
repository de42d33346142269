import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { BoundaryWin } from '#main/tasks/realm/view/BoundaryWin';
import type { Sample } from '../Sample';

/** The realm's window when there is no next one. */
export const sample: Sample = async ({ login }) => {
  await login();
  while (BoundaryModule.ins.nextBoundaryConfig) BoundaryModule.ins.upBoundary();
  BoundaryWin.openUI();
};
