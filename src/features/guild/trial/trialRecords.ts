import { RichText } from '#engine/text/RichText';
import { isSameId } from '#framework/isSameId';
import { PlayerModule } from '#model/player/PlayerModule';
import { DayLogWin } from '../hall/DayLogWin';
import { CorpsTrialModule, type TrialBoss } from './CorpsTrialModule';
import { CorpsTrialNetCmd } from './CorpsTrialNetCmd';
import type { AssistanceRecord, ChallengeRecord } from './records';
import { skinOfBoss } from './skinOfBoss';

/** Shows who has fought the boss: nobody, before the guild gets there. */
export function viewChallenges(boss: TrialBoss): void {
  const name = skinOfBoss(boss)?.name ?? '';
  DayLogWin.view('挑战记录', (isTap, onDone) => {
    const show = (records: readonly ChallengeRecord[]) =>
      onDone(records.map((record) => ({ time: record.time, text: challengeText(record, name) })));
    if (boss.id > CorpsTrialModule.ins.curLevel) show([]);
    else CorpsTrialNetCmd.ins.viwChallengeRecord(boss.id, isTap, show);
  });
}

export function viewAssists(isCurrent: boolean): void {
  DayLogWin.view('救援记录', (isTap, onDone) => {
    const show = (records: readonly AssistanceRecord[]) =>
      onDone(records.map((record) => ({ time: record.time, text: assistText(record) })));
    if (isCurrent) CorpsTrialNetCmd.ins.viewAssistanceRecord(isTap, show);
    else show([]);
  });
}

/** The record says how much life was left; the last blow makes all of the progress. */
function challengeText({ name, damage = 0, hpPercentage = 0 }: ChallengeRecord, boss: string): string {
  return `${person(name)} 挑战 ${person(boss)}，造成${damage}伤害，进度${(100 - hpPercentage).toFixed(2)}%`;
}

function assistText({ assistId, assistName, beAssistId, beAssistName }: AssistanceRecord): string {
  const { id } = PlayerModule.ins;
  const [helper, helped] = [isSameId(assistId, id) ? '你' : assistName, isSameId(beAssistId, id) ? '我' : beAssistName];
  return `${person(helper)} 对 ${person(helped)}，进行了救援`;
}

function person(name: string): string {
  return `<color=#905240>${RichText.escape(name)}</color>`;
}
