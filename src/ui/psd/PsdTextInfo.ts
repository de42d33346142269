// Offered to servers, data and hosts: nothing in the game calls it.

import type { PsdReader } from './PsdReader';

/** The text of a text layer, as the design has it. */
export class PsdTextInfo {
  readonly font: string;
  readonly fontSize: number;
  readonly text: string;
  readonly color: string;
  readonly outline: number;
  readonly outlineColor: string;
  readonly fontStyle: string;

  constructor(reader: PsdReader) {
    this.font = reader.readString();
    this.fontSize = reader.readFloat();
    this.text = reader.readString();
    this.color = reader.readString();
    this.outline = reader.readFloat();
    this.outlineColor = reader.readString();
    this.fontStyle = reader.readString();
  }
}
