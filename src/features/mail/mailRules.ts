import type { Mail } from './records';

export type EmailType = 'SYSTEM' | 'DAILY';

export function typeOf({ system }: Mail): EmailType {
  return system ? 'SYSTEM' : 'DAILY';
}

export function hasAttachment(mail: Mail): boolean {
  return !!mail.attachment?.length;
}

export function canDraw(mail: Mail): boolean {
  return hasAttachment(mail) && !mail.drawed;
}

/** Whether nothing is left to do with the mail: its attachment is taken, or it has none and is read. */
export function isDone(mail: Mail): boolean {
  return hasAttachment(mail) ? mail.drawed : mail.readed;
}

/** Drawn mails last, before them the read ones; within each the newest first. */
export function mailsOfType(mails: readonly Mail[], type: EmailType): Mail[] {
  const stageOf = (mail: Mail) => (mail.drawed ? 2 : 0) + (mail.readed ? 1 : 0);
  return mails
    .filter((mail) => typeOf(mail) === type)
    .sort((a, b) => stageOf(a) - stageOf(b) || b.createTime - a.createTime);
}
