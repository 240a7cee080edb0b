import type {ExpoConfig} from 'expo/config';
import {withMainActivity} from 'expo/config-plugins';

const onCreate = 'super.onCreate(null)';
const opening = 'class MainActivity : ReactActivity() {';

const forgetsFollowedLink = `if (savedInstanceState != null) intent = android.content.Intent(this, javaClass)
    ${onCreate}`;
const keepsNewLink = `${opening}
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Android ends apps that lie behind, and later starts them with the link of their first start once more. A new link
 * that brings the person back is lost then: whoever scans a table today would sit at yesterday's.
 */
export const withNewestLink = (config: ExpoConfig) =>
  withMainActivity(config, project => {
    const {contents} = project.modResults;
    for (const place of [onCreate, opening])
      if (!contents.includes(place))
        throw new Error(`Android's template has changed: "${place}" is not in it.`);
    project.modResults.contents = contents
      .replace(onCreate, forgetsFollowedLink)
      .replace(opening, keepsNewLink);
    return project;
  });
