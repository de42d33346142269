import { component } from '#engine/scene/ClassRegistry';
import { DayCard } from '../../view/DayCard';

/** A day of the sign-in that is a tab; the last is only wider. */
@component('SelectSignDayItem', 'SelectSignFinalItem')
export class SelectSignDayItem extends DayCard {}
