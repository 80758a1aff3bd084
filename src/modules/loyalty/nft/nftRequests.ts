/*
 * Describes the requests that list the wallet's NFTs and redeem one. The base class supplies an
 * empty query, no body and the headers; the subclasses add method and address, and redeeming adds
 * a body.
 */
import type { APIRequest } from '@/core/network/APIRequest';
import { bearer } from '@/core/network/BasicCMSAPIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { NFT } from './NFT';

export interface Wallet {
  readonly w_address: string;
  readonly w_hash: string;
  readonly w_message: string;
}

abstract class MiravoAPIRequest implements APIRequest {
  abstract readonly method: HTTPMethod;
  abstract readonly url: string;
  readonly tag = 'CMS';
  constructor(private readonly wallet: Wallet) {}
  makeQuery() {
    return {};
  }
  makeBody(): object | undefined {
    return undefined;
  }
  makeHeader() {
    // The wallet's field names become the header names, so renaming one in Wallet changes what is
    // sent.
    return { Authorization: bearer(), ...this.wallet };
  }
}

export class GetMyNFTAPIRequest extends MiravoAPIRequest {
  readonly method = HTTPMethod.GET;
  readonly url = `${ServiceURLs.miravoApiService}/mynft`;
}

export class RedeemNFTAPIRequest extends MiravoAPIRequest {
  readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.miravoApiService}/redeem`;
  constructor(
    wallet: Wallet,
    private readonly nft: NFT,
  ) {
    super(wallet);
  }
  override makeBody() {
    // Sends the raw record, so fields that NFT does not read go back too.
    return this.nft.record;
  }
}
