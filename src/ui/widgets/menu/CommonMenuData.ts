import { Look } from '../../layout/look';

/** Alignment of the text in entries without an icon. */
export const CommonMenuAlign = { LEFT: 'left', RIGHT: 'right', CENTER: 'center' } as const;
export type CommonMenuAlign = (typeof CommonMenuAlign)[keyof typeof CommonMenuAlign];

export type MenuKey = string | number;

/** One entry of a drop-down menu. `Data` is the type of the feature's object for it. */
export class CommonMenuData<Data = unknown> {
  /** The picture before the text. */
  image = '';
  color: string = Look.ink;
  selectColor: string = Look.cinnabar;
  /** Colour of the outline; empty for none. */
  strokeColor = '';
  selectStrokeColor = '';
  align: CommonMenuAlign = CommonMenuAlign.CENTER;

  constructor(
    public name: string,
    public data?: Data,
    public key?: MenuKey,
  ) {}

  /** Compares keys. The number 3 and the text "3" are the same. */
  hasKey(key: MenuKey | undefined): boolean {
    return String(this.key) === String(key);
  }
}
