import type {Page} from '@playwright/test';
import {launchUrl, type LaunchParams} from '../../tools/lib/launchUrl';

/** The app in a phone-sized page. Of several matches, locators pick the last, because overlays are rendered last. */
export class Phone {
  constructor(readonly page: Page) {}

  async launch(params?: LaunchParams) {
    await this.page.goto(launchUrl(params));
  }

  button(name: string | RegExp) {
    return this.page.getByRole('button', {name, exact: true}).last();
  }

  input(placeholder: string) {
    return this.page.getByPlaceholder(placeholder, {exact: true}).filter({visible: true}).last();
  }

  /** Ignores the screens lower in the stack, which stay in the DOM. */
  text(text: string | RegExp) {
    return this.page.getByText(text, {exact: true}).filter({visible: true}).last();
  }

  press(buttonName: string | RegExp) {
    return this.button(buttonName).click();
  }

  /** Waits until the tap guard has ended. Locators do that by themselves, but `page.mouse` does not. */
  async waitUntilTouchable() {
    await this.page.getByTestId('touchShield').waitFor({state: 'detached'});
  }

  fill(placeholder: string, value: string) {
    return this.input(placeholder).fill(value);
  }
}
