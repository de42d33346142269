import type { DailyPlan } from '../tasks/plans';

export const daily: DailyPlan[] = [{ text: '回答3道江湖问答', counts: 'QUIZ_ANSWER', complete: 3, go: 'ANSWERING' }];
