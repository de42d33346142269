// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { GainWayRow } from './GainWayRow';

/** A row of the tips that list the ways to get an item. */
@component('GainWayIconItem')
export class GainWayIconItem extends GainWayRow {}
