import {ScrollView, Text, View} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {SelectBox, type SelectBoxProps} from '@/components/inputs/SelectBox';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {buildSettings} from '@/config';
import {Strings} from '@/languages/strings';
import {device} from '@/platform/device';
import {LoaderAnimations} from '@/theme/animations';
import {useCommonStyles} from '@/theme/common';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Appearance} from './Appearance';
import {LabelledControl} from './LabelledControl';
import {useSettings} from './useSettings';

export function Settings() {
  const styles = useStyles();
  const common = useCommonStyles();
  const settings = useSettings();
  const {currency, language} = settings;
  return (
    <ScreenWrapper isLoadingB={settings.busy} source={LoaderAnimations.loaderOne}>
      <HeaderBar centerTitle={Strings.SETTINGS} />
      <View style={common.headerTopLine} />
      <ScrollView contentContainerStyle={styles.page}>
        <Appearance {...settings} />
        <LabelledSelectBox
          label={Strings.CURRENCIES}
          value={currency?.name}
          options={settings.currencies}
          onSelect={settings.changeCurrency}
        />
        <LabelledSelectBox
          label={Strings.LANGUAGES}
          value={language?.nativeName || language?.name}
          options={settings.languages}
          onSelect={settings.changeLanguage}
        />
        <Text numberOfLines={2} style={styles.version}>
          {`App Version ${device.version}(${device.build})${buildSettings.isStaging ? 'S' : ''}`}
        </Text>
      </ScrollView>
    </ScreenWrapper>
  );
}

const LabelledSelectBox = <Option extends {label: string}>(props: SelectBoxProps<Option>) => (
  <LabelledControl label={props.label}>
    <SelectBox {...props} />
  </LabelledControl>
);

const useStyles = makeStyles(t => ({
  page: {flexGrow: 1, padding: moderateScale(20), gap: moderateScaleVertical(20)},
  version: {
    ...t.type('regular', 11, t.textMuted),
    marginTop: 'auto',
    paddingTop: moderateScaleVertical(20),
    textAlign: 'center',
  },
}));
