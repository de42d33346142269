import { lateModel } from '#model/lateModel';
import { EmailTemplateConfigLO } from '#tables/mail/EmailTemplateConfigLO';
import type { Mail } from './records';

interface Notices {
  getDataFromPost(noticeId: string, data: object, isTranslateOnly: boolean, template: string): string;
}

const WITHOUT_VALUES = ['', '{}', '[]'];

export function titleOf(mail: Mail): string {
  return templateOf(mail)?.title ?? mail.title;
}

/** With markup. Templates are written as those of notices are, and filled in by the same hand. */
export function bodyOf(mail: Mail): string {
  const content = mail.content ?? '';
  const template = templateOf(mail)?.content;
  if (template === undefined) return content;
  if (WITHOUT_VALUES.includes(content)) return template;
  const values = valuesIn(content);
  if (!values) return content;
  return lateModel<Notices>('PostMgr')?.getDataFromPost('', values, true, template) ?? template;
}

function templateOf(mail: Mail) {
  return mail.template > 0 ? EmailTemplateConfigLO.get(mail.template) : undefined;
}

function valuesIn(content: string): object | null {
  try {
    const values: unknown = JSON.parse(content);
    return typeof values === 'object' ? values : null;
  } catch {
    return null;
  }
}
