import { component } from '#engine/scene/ClassRegistry';
import { GainWayRow } from './GainWayRow';

/** A row of the window that opens when something is missing. */
@component('GainWayItem')
export class GainWayItem extends GainWayRow {}
