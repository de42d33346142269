import { numbered, type TaskPlan } from '../tasks/plans';

/** The stamina that a challenge in the slaughterhouse takes. */
export const ABATTOIR_TRY = 47;

/** The tasks of a week. */
export const ABATTOIR_TASKS = numbered<TaskPlan>(
  [
    { text: '在修罗场挑战5次', counts: 'ABATTOIR_FIGHT', complete: 5, rewards: '3_1_100,0_0_20000' },
    { text: '在修罗场获胜3次', counts: 'ABATTOIR_WIN', complete: 3, rewards: '3_1_150' },
    { text: '在修罗场速战10次', counts: 'ABATTOIR_SWEEP', complete: 10, rewards: '3_1_100,2_1003_1' },
    { text: '在修罗场挑战15次', counts: 'ABATTOIR_FIGHT', complete: 15, rewards: '3_1_200,0_1_50' },
    { text: '在修罗场获胜10次', counts: 'ABATTOIR_WIN', complete: 10, rewards: '3_1_300,0_1_80' },
    { text: '在修罗场挑战30次', counts: 'ABATTOIR_FIGHT', complete: 30, rewards: '3_1_400,2_1401_1' },
  ],
  27_001,
);
