import type { ProgressBar } from '#engine/controls/ProgressBar';
import type { Node } from '#engine/scene/Node';
import type { CBaseView } from '#ui/base/CBaseView';
import { NXImage } from '#ui/widgets/NXImage';

interface Picture {
  skin: string;
}

interface Text {
  fontColor: string;
  strokeColor: string;
}

/** What a column dresses, and how that looks without it: a picture, or the colour of a text and perhaps of its outline. */
type Slot = readonly [part: Picture, picture: string] | readonly [part: Text, color: string, stroke?: string];

/** Colours come with and without their "#". */
const hex = (color: string) => (/^[0-9a-f]{6}$/i.test(color) ? `#${color}` : color);

/**
 * Dresses a view by a row of its theme's skin table. Whatever the row leaves empty has its default, and without
 * a row everything has: one view serves several events, and must not keep the looks of another.
 */
export function applySkin<Row extends object>(
  row: Row | undefined,
  slots: { readonly [Column in keyof Row]?: Slot },
): void {
  for (const [column, slot] of Object.entries(slots) as [keyof Row, Slot][]) {
    const [part, ...defaults] = slot;
    const given = [row?.[column] ?? ''].flat() as string[];
    const [first = '', second = ''] = defaults.map((value, index) => given[index] || value);
    if ('skin' in part) {
      part.skin = first;
    } else {
      part.fontColor = hex(first);
      if (second) part.strokeColor = hex(second);
    }
  }
}

const pictureOn = (node: Node | null | undefined): Picture => node?.getComponent(NXImage) ?? { skin: '' };

/** The ground of a view with a frame, as a part that can be dressed. */
export const groundOf = ({ node }: CBaseView) => pictureOn(node.getChildByName('frameImg'));

export const trackOf = ({ node }: ProgressBar) => pictureOn(node);
export const fillOf = ({ bar }: ProgressBar) => pictureOn(bar);
