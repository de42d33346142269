export interface BeastLook {
  fur: string;
  shade: string;
  belly: string;
  mane: string;
  eye: string;
  /** Against a wolf as tall as a fighter's belt. */
  size: number;
  /** What makes it another animal than a wolf. */
  kind?: 'boar' | 'tiger' | 'bear' | 'deer';
  /** Their colour, on a pet that has them. */
  antlers?: string;
  /** The colour of legs that don't have the fur's. */
  legs?: string;
  /** Small and round, with big eyes. */
  isPet: boolean;
}
