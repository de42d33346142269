import { Int, Lang, table } from '../core/table';

/** Title and body of the mails that the server sends by a number. */
export const EmailTemplateConfigLO = table('EmailTemplateConfigLO', {
  id: Int,
  title: Lang,
  /** With markup, and with markers as in a notice. */
  content: Lang,
});
