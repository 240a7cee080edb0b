/*
 * Lays out a compact header from a ListHeading, leaving out the picture, subtitle or share button
 * when its value is missing. Search opens its own route with searchScope as data, and sharing
 * passes the link on and shows an alert if that fails.
 */
import {Text, View} from 'react-native';
import {BackButton, HeaderIcon} from '@/components/headers/HeaderIcon';
import {Picture} from '@/components/pictures/Picture';
import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';
import {pushRoute} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';
import {showAlert} from '@/utils/feedback/dialogs';
import type {ListHeading} from './listHeading';

/**
 * The screen adds this to the sticky header's offset when the title bar is part of it, so the bar
 * must really have this height.
 */
export const TITLE_BAR_HEIGHT = 52;
const PICTURE_SIZE = 30;

/** The compact header: back, picture, title, search and share. */
export function TitleBar({title, subtitle, picture, searchScope, shareLink}: ListHeading) {
  // Both texts stay on one line and grow to at most 1.3 times their size with the system's font
  // setting, because the fixed height leaves no room for more.
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <BackButton />
      {picture ? (
        <Picture source={picture} width={PICTURE_SIZE} height={PICTURE_SIZE} style={styles.picture} />
      ) : null}
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.title}>
          {title}
        </Text>
        {subtitle ? (
          <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      <HeaderIcon
        icon={ImageMap.icSearchb}
        accessibilityLabel={Strings.SEARCH}
        onPress={() => pushRoute('SearchProductVendorItem', {data: searchScope})}
      />
      {shareLink ? (
        <HeaderIcon
          icon={ImageMap.icShareb}
          accessibilityLabel={Strings.SHARE_LIST}
          onPress={() => links.share(shareLink, error => showAlert('', error.message, [{text: Strings.OK}]))}
        />
      ) : null}
    </View>
  );
}

/**
 * The texts take up the free width, which holds the icons at the end edge and cuts a long title
 * short before it reaches them.
 */
const useStyles = makeStyles(t => ({
  bar: {height: TITLE_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4},
  picture: {marginEnd: 10, borderRadius: t.radius.full},
  texts: {flex: 1},
  title: t.type('medium', 15),
  subtitle: t.type('regular', 11, t.textMuted),
}));
