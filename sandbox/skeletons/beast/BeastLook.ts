export interface BeastLook {
  fur: string;
  shade: string;
  belly: string;
  mane: string;
  eye: string;
  /** Against a wolf as tall as a fighter's belt. */
  size: number;
  /** What makes it another animal than a wolf. */
  kind?: 'boar' | 'tiger' | 'bear';
  /** Their colour, on a pet that has them. */
  antlers?: string;
  /** Of legs that are not of the fur's colour. */
  legs?: string;
  /** Small and round, with big eyes. */
  isPet: boolean;
}
