import type { PassiveConditions } from '../passiveLeaves';

/** What passives ask before they fire. */
export const conditions: PassiveConditions = {
  EMPTY: () => true,
  PRO: (run) => run.scene.isHit(run.num('PRO')),
  TARGET_DAMAGE: (run) => run.staged(run.target) < 0,
};
