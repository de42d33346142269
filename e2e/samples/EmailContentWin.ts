import { EmailModule } from '#features/mail/EmailModule';
import { EmailContentWin } from '#features/mail/view/EmailContentWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const [mail] = EmailModule.ins.mails;
  if (mail) EmailContentWin.openUI(mail);
};
