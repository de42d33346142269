import { Look } from '../../layout/look';

/** Where the text of an entry without an icon stands. */
export const CommonMenuAlign = { LEFT: 'left', RIGHT: 'right', CENTER: 'center' } as const;
export type CommonMenuAlign = (typeof CommonMenuAlign)[keyof typeof CommonMenuAlign];

export type MenuKey = string | number;

/** One entry of a drop-down menu. `Data` is the feature's object behind it. */
export class CommonMenuData<Data = unknown> {
  /** Picture in front of the text. */
  image = '';
  color: string = Look.ink;
  selectColor: string = Look.cinnabar;
  /** Empty: no outline. */
  strokeColor = '';
  selectStrokeColor = '';
  align: CommonMenuAlign = CommonMenuAlign.CENTER;

  constructor(
    public name: string,
    public data?: Data,
    public key?: MenuKey,
  ) {}

  /** The key 3 and the key "3" are the same. */
  hasKey(key: MenuKey | undefined): boolean {
    return String(this.key) === String(key);
  }
}
