/** What the immortals' model announces. */
export enum ImmortalMsg {
  /** Anything about the immortals has changed. */
  IMMORTA_MODULE_INFO = 'IMMORTA_MODULE_INFO',
}
