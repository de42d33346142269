import { component } from '#engine/scene/ClassRegistry';
import { CommonCircleBtn } from './CommonCircleBtn';

/** A round button of the more menu. */
@component('MoreCircleBtn')
export class MoreCircleBtn extends CommonCircleBtn {}
