import { expect, test } from 'vitest';
import { rows } from '#tables/core/TableWriter';
import { EmailTemplateConfigLO } from '#tables/mail/EmailTemplateConfigLO';
import { useTables } from '#test/useTables';
import { canDraw, isDone, mailsOfType } from './mailRules';
import { bodyOf, titleOf } from './mailTexts';
import type { Mail } from './records';

const PLAIN = { id: 1, groupTarget: 1, template: 0, title: '家书', content: '安好', sender: '', createTime: 0 };
const mail = (fields: Partial<Mail>): Mail => ({ ...PLAIN, readed: false, drawed: false, ...fields });
const attachment = [{ type: 'ITEM', code: 1001, amount: 1 }];

test('unread mails come first and drawn ones last, the newest of each on top, equals as they came', () => {
  const mails = [
    mail({ id: 'drawn', readed: true, drawed: true, createTime: 9 }),
    mail({ id: 'read', readed: true, createTime: 8 }),
    mail({ id: 'old', createTime: 1 }),
    mail({ id: 'as old', createTime: 1 }),
    mail({ id: 'new', createTime: 2 }),
    mail({ id: 'system', system: true }),
  ];
  expect(mailsOfType(mails, 'DAILY').map(({ id }) => id)).toEqual(['new', 'old', 'as old', 'read', 'drawn']);
});

test.each([
  [{ readed: true, attachment }, true, false],
  [{ drawed: true, attachment }, false, true],
  [{ readed: true, attachment: [] }, false, true],
  [{}, false, false],
])('%j can be drawn: %s, is done: %s', (fields, isDrawable, done) => {
  expect([canDraw(mail(fields)), isDone(mail(fields))]).toEqual([isDrawable, done]);
});

test.each([
  [{ template: 1, content: '[]' }, '分红', '有福同享'],
  [{ template: 1, content: '' }, '分红', '有福同享'],
  [{ template: 1, content: '{另有一言' }, '分红', '{另有一言'],
  [{ template: 1, content: '42' }, '分红', '42'],
  [{ template: 2, content: '{"name":"<b>$number$","number":3}' }, '名次', '&lt;b&gt;$number$名列第3'],
  [{ template: 9 }, '家书', '安好'],
])('%j is titled %s and says %s', (fields, title, body) => {
  useTables(
    rows(EmailTemplateConfigLO, [
      { id: 1, title: '分红', content: '有福同享' },
      { id: 2, title: '名次', content: '$name$名列第$number$' },
    ]),
  );
  expect([titleOf(mail(fields)), bodyOf(mail(fields))]).toEqual([title, body]);
});
