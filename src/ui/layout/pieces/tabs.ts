import { Node } from '#engine/scene/Node';
import { TabBar } from '../../widgets/tabs/TabBar';
import { Piece, type Place } from '../Piece';

/** Tabs that share the width of the column around them. Code sets `selectHandler`. */
export function tabs(texts: readonly string[] = [], place: Place = {}): Piece<TabBar> {
  return new Piece(
    () => {
      const bar = new Node().size(560, 72).addComponent(TabBar);
      bar.array = texts;
      return bar;
    },
    { fill: true, ...place },
  );
}
