export interface BeastLook {
  fur: string;
  shade: string;
  belly: string;
  mane: string;
  eye: string;
  /** Against a wolf as tall as a fighter's belt. */
  size: number;
  /** Small and round, with big eyes. */
  isPet: boolean;
}
