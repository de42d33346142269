// The only parts of the host that the simulation may use. The skill editor's file contains texts in UTF-8.
declare class TextEncoder {
  encode(text: string): Uint8Array;
}
declare class TextDecoder {
  decode(bytes: Uint8Array): string;
}
/** Only used by `hostSources`, as a battle has its own clock. */
declare const performance: { now(): number };
