import { PostMgr } from '#features/notice/PostMgr';
import type { PostValues } from '#features/notice/records';
import { EmailTemplateConfigLO } from '#tables/mail/EmailTemplateConfigLO';
import type { Mail } from './records';

const WITHOUT_VALUES = ['', '""', '{}', '[]'];

export function titleOf(mail: Mail): string {
  return templateOf(mail)?.title ?? mail.title;
}

/** The mail's text, with markup. A template is written and filled in like those of notices. */
export function bodyOf(mail: Mail): string {
  const content = mail.content ?? '';
  const template = templateOf(mail)?.content;
  if (template === undefined) return content;
  if (WITHOUT_VALUES.includes(content)) return template;
  const values = valuesIn(content);
  if (!values) return content;
  return PostMgr.ins.getDataFromPost('', values, true, template);
}

function templateOf(mail: Mail) {
  return mail.template > 0 ? EmailTemplateConfigLO.get(mail.template) : undefined;
}

function valuesIn(content: string): PostValues | null {
  try {
    const values = JSON.parse(content);
    return typeof values === 'object' ? values : null;
  } catch {
    return null;
  }
}
