import { component } from '#engine/scene/ClassRegistry';
import { CorpsRow } from './CorpsRow';

/** A guild as members of another see it. */
@component('CorpsQueryItem')
export class CorpsQueryItem extends CorpsRow {}
