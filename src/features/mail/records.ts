import type { Bare, Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { EmailModuleIdx as Idx } from '#net/protocol/EmailModuleIdx';

/** Field names are the server's, "readed" and "drawed" too. */
export interface Mail {
  id: Id;
  /** Of no use to the client, but every request about the mail has to send it back. */
  groupTarget: Id;
  /** Otherwise it is a daily mail. */
  system?: boolean;
  readed: boolean;
  drawed: boolean;
  attachment?: RewardRecord[] | null;
  /** Above 0: the row of `EmailTemplateConfigLO` that has title and body. */
  template: number;
  title: string;
  /** In a template mail it may be a JSON text with the values for the template. */
  content: string;
  sender: string;
  createTime: number;
}

/** The login data, and what a fetch brings. */
export interface Mailbox {
  receives?: Mail[];
}

/** Each mail's `groupTarget` by its id. */
export type MailTargets = Record<Id, Id>;

export interface DrawnMails {
  rewardResults?: RewardRecord[];
  drawEmailId?: Id[];
}

export interface EmailCommands {
  [Idx.COMMAND_GET_MAILBOX](): Mailbox;
  [Idx.COMMAND_SEND_USERMAIL](args: { target: Id; title: string; content: string }): void;
  [Idx.COMMAND_DRAW_USER](args: { target: Id; mailId: Id }): RewardRecord[];
  [Idx.COMMAND_READ_MAIL](args: { target: Id; mailId: Id[] }): void;
  [Idx.COMMAND_REMOVE_MAIL](args: { targets: MailTargets }): void;
  [Idx.PATCH_DRAW_EMAIL_REWARD](): DrawnMails;
  [Idx.COMMAND_PATCH_REMOVE_MAIL](): Bare<number>;
}
