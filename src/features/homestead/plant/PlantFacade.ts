import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { PlantModuleIdx as Idx } from '#net/protocol/PlantModuleIdx';
import type { PlantCommands } from './records';

/** The requests of the field. */
export class PlantFacade extends BaseNetModule<PlantCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** One lock for all that is spent on the soils. After the last seed of a kind, the next kind lies in its place. */
  private readonly soilLock = new RequestLock({ changesButton: true });

  readonly netSow = this.command(Idx.SOW, ['farmlandIndex2Seed'], this.soilLock);
  readonly netHarvest = this.command(Idx.HARVEST, ['farmlandIndexs'], new RequestLocks());
  readonly netUseItem = this.command(Idx.SPEED_UP, ['index', 'itemBaseId', 'num'], this.soilLock);
  readonly netUseGold = this.command(Idx.USE_GOLD_TO_SPEED_UP, ['index', 'amount'], this.soilLock);
  readonly netRefreshOrder = this.question(Idx.REFRESH_ORDER);
  readonly netOrderInfo = this.question(Idx.GET_ORDER_INFO);
  readonly netCommitOrder = this.command(Idx.COMMIT_ORDER, ['orderId'], new RequestLock({ changesButton: true }));
  readonly netPrivilege = this.command(Idx.ORDER_PRIVILEGE, [], new RequestLock());
  readonly netDecompose = this.command(Idx.DECOMPOSITION, ['fruit2Amount'], new RequestLock());
}
