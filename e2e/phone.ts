import {spawn, type ChildProcess} from 'node:child_process';
import {once} from 'node:events';
import {chromium, type Browser, type Page} from 'playwright-core';

const executablePath = process.env.CHROMIUM ?? '/usr/bin/chromium';

// Without these the browser looks for its maker's servers at every start.
const args = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--disable-quic',
  '--no-first-run',
];

/** How long a phone waits for what should show, in milliseconds. */
export const PATIENCE = 20_000;

/** A sandbox of this file's own with the exported app, and phones to use it with. */
export class World {
  private constructor(
    readonly origin: string,
    private readonly server: ChildProcess,
    private readonly browser: Browser,
  ) {}

  static async start(): Promise<World> {
    const browser = await chromium.launch({executablePath, args});
    const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
      env: {...process.env, PORT: '0'}, // any that is free
      stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
    });
    const origin = await Promise.race([
      once(server, 'message').then(([address]) => String(address)),
      once(server, 'exit').then(() => undefined),
    ]);
    if (origin) return new World(origin, server, browser);
    await browser.close();
    throw new Error('The sandbox did not start');
  }

  /** A fresh phone with the app open; `address` is the part after the origin. */
  async phone(address = '/?tenant=1', width = 375): Promise<Page> {
    const context = await this.browser.newContext({
      viewport: {width, height: 812},
      hasTouch: true,
      locale: 'en-GB',
    });
    const page = await context.newPage();
    page.setDefaultTimeout(PATIENCE);
    await page.goto(this.origin + address);
    return page;
  }

  /** One of the sandbox's controls: `/sandbox/<path>`. */
  async control<Answer = unknown>(path: string, body?: object): Promise<Answer> {
    const response = await fetch(`${this.origin}/sandbox/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: {'content-type': 'application/json', accept: 'application/json'},
      body: body && JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${path}: ${response.status} ${await response.text()}`);
    return (await response.json()) as Answer;
  }

  /** The back end has been asked for nothing that it does not know. */
  async nobodyComplains() {
    const {complaints} = await this.control<{complaints: unknown[]}>('state');
    if (complaints.length) throw new Error(JSON.stringify(complaints, null, 2));
  }

  async stop() {
    await this.browser.close();
    this.server.kill();
  }
}

// What a person does on a phone: of two equal things the one on top is meant.
export const press = (phone: Page, name: string) =>
  phone.getByRole('button', {name, exact: true}).last().click();
export const type = (phone: Page, field: string, text: string) =>
  phone.getByPlaceholder(field, {exact: true}).last().fill(text);
