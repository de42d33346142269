/** What `SignModule` tells its views. */
export enum SignMsg {
  SIGN_UPDATE = 'SIGN_UPDATE',
}
