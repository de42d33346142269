import type { Reply } from '#framework/Commands';
import { RewardModel, type RewardRecords } from './RewardModel';
import { RewardWriteMode } from './RewardWriteMode';

/** The callback of a claim whose reply is the rewards: shows them, then lets the model note it. A refusal does neither. */
export function onClaimed(note: () => void, mode = RewardWriteMode.TIPS): (reply: Reply<RewardRecords>) => void {
  return ({ code, content }) => {
    if (code !== 0) return;
    RewardModel.ins.writeIn(content, mode);
    note();
  };
}
