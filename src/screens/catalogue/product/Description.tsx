/*
 * Shows a product's HTML text under a heading, closed off by a divider.
 */
import {StyleSheet, Text, View} from 'react-native';
import {DividerLine} from '@/components/DividerLine';
import {Html} from '@/components/Html';
import {Strings} from '@/languages/strings';
import {useCommonStyles} from '@/theme/common';
import {moderateScaleVertical} from '@/theme/sizes';

/** The product's HTML description. Renders nothing if it is empty. */
export function Description({html}: {html: string | null | undefined}) {
  const common = useCommonStyles();
  // Null, undefined and an empty string all end here, so neither heading nor divider is left
  // standing alone. The hook above must stay before this return, as React needs the same hooks on
  // each render.
  if (!html) return null;
  return (
    <View>
      <Text role="heading" style={[common.mediumFont14Normal, styles.title]}>
        {Strings.DESCRIPTION}
      </Text>
      <Html html={html} />
      <DividerLine lineStyle={styles.divider} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginBottom: moderateScaleVertical(6)},
  divider: {marginTop: moderateScaleVertical(6), marginBottom: moderateScaleVertical(16)},
});
