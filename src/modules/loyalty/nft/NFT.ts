import { Fields } from '@/core/network/Fields';
import { settings } from '@/core/settings';

const IPFS = 'ipfs://';

export class NFT {
  readonly name: string;
  /** Empty for a picture that does not lie on IPFS. */
  readonly imageUrl: string;
  /** The rarity as the service writes it. */
  readonly rarity: string;
  /** The points that it gives. */
  readonly bonus: number;
  readonly collectionName: string;
  readonly description: string;
  readonly redeemed: boolean;
  readonly canRedeem: boolean;
  readonly searchKey: string;

  /** `record` goes back to the service as it came. */
  constructor(readonly record: object) {
    const fields = new Fields(record);
    const path = fields.text('image').split(IPFS)[1];
    this.name = fields.text('name');
    this.imageUrl = path ? `${settings.ipfsGateway}/ipfs/${path}` : '';
    this.rarity = fields.text('attributes.0.value');
    this.bonus = fields.number('bonus');
    this.collectionName = fields.text('collectionName');
    this.description = fields.text('description');
    this.redeemed = fields.flag('redeemed');
    this.canRedeem = fields.flag('canRedeem', true);
    this.searchKey = fields.text('searchKey');
  }
}
