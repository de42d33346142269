/** What the immortals' model announces. */
export enum ImmortalMsg {
  /** After every change. */
  IMMORTA_MODULE_INFO = 'IMMORTA_MODULE_INFO',
}
