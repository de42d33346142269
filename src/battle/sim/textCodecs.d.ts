// All that the simulation takes from its host: the skill editor's file holds texts in UTF-8.
declare class TextEncoder {
  encode(text: string): Uint8Array;
}
declare class TextDecoder {
  decode(bytes: Uint8Array): string;
}
