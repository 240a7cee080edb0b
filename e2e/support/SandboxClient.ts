import {expect} from '@playwright/test';
import {createApiClient} from '../../sandbox/apiClient';
import type {Ledger, SandboxState} from '../../sandbox/control/app';
import type {HoldOptions} from '../../sandbox/engine/hold';
import type {FailureRule, NetworkConditions} from '../../sandbox/engine/network';
import type {SandboxServer} from '../../tools/lib/sandboxServer';

type RemoteHold = {
  /** Resolves once a request is being held, and fails the test if none arrives. */
  readonly received: Promise<void>;
  isReceived(): Promise<boolean>;
  release(): Promise<void>;
};

/** Controls the sandbox process from a test. Paths are prefixes below the API's base, such as `/place/order`. */
export class SandboxClient {
  constructor(private readonly server: SandboxServer) {}

  get origin() {
    return this.server.origin;
  }

  state() {
    return this.server.control<SandboxState>('state');
  }

  ledger() {
    return this.server.control<Ledger>('ledger');
  }

  /** Returns a client for setting up data without the UI. */
  apiClient() {
    return createApiClient({fetch}, 1, this.origin);
  }

  async setNetwork(conditions: Partial<NetworkConditions>) {
    await this.server.control('network', conditions);
  }

  /** Makes the next matching request fail. */
  async fail(path: string, kind: FailureRule['kind']) {
    await this.server.control('fail', {path, kind});
  }

  /** Holds the next matching request until it is released. */
  async hold(path: string, options?: HoldOptions): Promise<RemoteHold> {
    const {control} = this.server;
    const {id} = await control<{id: number}>('holds', {path, ...options});
    const isReceived = async () => (await control<{isReceived: boolean}>(`holds/${id}`)).isReceived;
    return {
      get received() {
        return expect.poll(isReceived, {message: `a request to ${path}`, intervals: [50]}).toBe(true);
      },
      isReceived,
      release: () => control(`holds/${id}/release`, {}),
    };
  }

  /** Moves the newest active order to its next status. */
  async advanceOrder() {
    await this.server.control('order/next', {});
  }

  /** Places an order with the owner's first store, which sends the owner a push message. */
  placeStoreOrder(options: {isAutoAccepted?: boolean} = {}) {
    return this.server.control<{number: string}>('order/new', options);
  }

  async sendPush(message: {title: string; body: string}) {
    await this.server.control('push', message);
  }

  /** Waits until a verification code has been sent to this e-mail address or phone number, and returns the newest. */
  async codeSentTo(recipient: string): Promise<string> {
    const findCode = async () => (await this.state()).codes.find(({to}) => to === recipient)?.code;
    await expect.poll(findCode, `a code sent to ${recipient}`).toBeDefined();
    return (await findCode())!;
  }
}
