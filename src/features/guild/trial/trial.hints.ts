import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsTrialModule } from './CorpsTrialModule';

export const hints: Hints = {
  journeys: [
    journey('CORPS_TRIAL trialSpent', 'changellageBtn', 'NoRemindConfirmWin/sureBtn'),
    journey('CORPS_TRIAL', 'CorpsTrialScene/assistBtn', 'CorpsTrialAssistItem#2/assistBtn'),
  ],
  holdings() {
    // Left out, because members help the player when they like.
    const { beAssistanceTimes: _, ...day } = CorpsTrialModule.ins.day;
    return { guildTrial: day };
  },
  dots: { CorpsTrialScene: ['CorpsTrialScene/changellageBtn'] },
  windows: {
    CorpsTrialAssistWin: journey('CORPS_TRIAL', 'assistBtn'),
    CorpsTrialKillRewardWin: journey('CORPS_TRIAL', 'limitTimeRewBtn'),
    DayLogWin: journey('CORPS_TRIAL', 'recordsBtn'),
  },
};
