import type {ExpoConfig} from 'expo/config';
import {withMainActivity} from 'expo/config-plugins';

const onCreate = 'super.onCreate(null)';
const classHeader = 'class MainActivity : ReactActivity() {';

const dropStaleIntent = `if (savedInstanceState != null) intent = android.content.Intent(this, javaClass)
    ${onCreate}`;
const storeNewIntent = `${classHeader}
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Android kills background apps and later recreates them with the intent of their original launch, so a newer deep link
 * is lost: a user who scans a table's QR code would get the table they scanned last time. This plugin makes
 * `MainActivity` drop the old intent when it is recreated and store each new one.
 */
export const withLatestLaunchLink = (config: ExpoConfig) =>
  withMainActivity(config, project => {
    const {contents} = project.modResults;
    for (const anchor of [onCreate, classHeader])
      if (!contents.includes(anchor))
        throw new Error(`The MainActivity template has changed: "${anchor}" was not found.`);
    project.modResults.contents = contents
      .replace(onCreate, dropStaleIntent)
      .replace(classHeader, storeNewIntent);
    return project;
  });
