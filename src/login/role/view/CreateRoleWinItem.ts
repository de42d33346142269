import { component } from '#engine/scene/ClassRegistry';
import { CreateRoleItem } from './CreateRoleItem';

/** One of the two figures that a guest may take. */
@component('CreateRoleWinItem')
export class CreateRoleWinItem extends CreateRoleItem {}
