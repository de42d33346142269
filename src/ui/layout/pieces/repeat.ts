import type { Component } from '#engine/scene/Component';
import { Repeater } from '../../widgets/Repeater';
import { prefabOf } from '../bind';
import { Piece } from '../Piece';
import { type BoxOptions, box, column, grid, row } from './boxes';

const BOXES = { column, row, grid, box };

/**
 * A column, row or grid that code fills with views of one class, by `show(entries, fill)`. In a box, `fill` places
 * them. If a row with a width contains too much, all of it gets smaller.
 */
export function repeat<Item extends Component>(
  item: () => new () => Item,
  options: BoxOptions & { flow?: keyof typeof BOXES } = {},
): Piece<Repeater<Item>> {
  const frame = BOXES[options.flow ?? 'column'](options);
  const make = (name: string) => {
    const repeater = frame.make(name).addComponent(Repeater<Item>);
    repeater.template = prefabOf(item());
    if (options.flow === 'row' && options.w) repeater.maxWidth = options.w;
    return repeater;
  };
  return new Piece(make, frame.place);
}
