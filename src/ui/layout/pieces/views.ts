import type { Prefab } from '#engine/assets/Prefab';
import type { Component } from '#engine/scene/Component';
import { arrangeView, createView, prefabOf } from '../bind';
import { type Box, Piece, type Place } from '../Piece';

type ClassOf<T> = () => new () => T;

/** A view or another component, with the layout of its class. `members` are set on it at once. */
export function view<T extends Component>(cls: ClassOf<T>, place: Place = {}, members?: Partial<NoInfer<T>>): Piece<T> {
  return new Piece((name) => Object.assign(createView(cls(), name), members), place, { box: INNER_LAYOUT });
}

/** A view places its own elements, and again if it gets another size here. */
const INNER_LAYOUT: Box = {
  measure: () => {},
  arrange: ({ node }) => arrangeView(node),
};

/** A view that code makes copies of. It isn't visible itself. */
export function template<T extends Component>(cls: ClassOf<T>): Piece<Prefab> {
  return new Piece(() => prefabOf(cls()));
}
