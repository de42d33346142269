// All of the host that the simulation is compiled with. The skill editor's file holds texts in UTF-8.
declare class TextEncoder {
  encode(text: string): Uint8Array;
}
declare class TextDecoder {
  decode(bytes: Uint8Array): string;
}
/** Read by `hostSources` alone; a battle has its own clock. */
declare const performance: { now(): number };
