import { component } from '#engine/scene/ClassRegistry';
import { CurrencyItemComp } from './CurrencyItemComp';

/** The currency box by the name under which windows ask for it. */
@component('CurrencyBox')
export class CurrencyBox extends CurrencyItemComp {}
