import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';

/** Shows the children of its node only inside the node's rectangle. */
@component('Mask')
export class Mask extends Component {}
