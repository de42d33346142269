/** Raw blocks of the Snappy format. */
declare module 'snappyjs' {
  export function compress(data: Uint8Array): Uint8Array;
  /** Throws when the data is damaged. */
  export function uncompress(data: Uint8Array): Uint8Array;
}
