/** What `EmailModule` tells its views. */
export enum EmailMsg {
  /** Attachments were taken. */
  EMAIL_DRAW = 'EMAIL_DRAW',
  EMAIL_READ = 'EMAIL_READ',
  /** The box was replaced, or mails were removed. */
  EMAIL_CHANGE = 'EMAIL_CHANGE',
  /** A mail has arrived; the next fetch brings it. */
  EMAIL_NEW = 'EMAIL_NEW',
}
