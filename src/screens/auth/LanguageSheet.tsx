import {Image, ScrollView, Text} from 'react-native';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {textStart} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {height, moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {useLanguagePicker} from './useLanguagePicker';

/** Lists the tenant's languages by their native names. */
export function LanguageSheet(picker: ReturnType<typeof useLanguagePicker>) {
  const styles = useStyles();
  return (
    <BottomSheetModal
      label={Strings.CHANGE_LANG}
      isModalVisible={picker.isOpen}
      onBackdropPress={picker.close}
      mainContainerStyle={styles.sheet}
      mainContainView={() => <LanguageList {...picker} />}
    />
  );
}

function LanguageList({languages, selected, select, confirm}: ReturnType<typeof useLanguagePicker>) {
  const styles = useStyles();
  return (
    <>
      <Text role="heading" style={styles.title}>
        {Strings.CHANGE_LANG}
      </Text>
      <Text style={styles.subtitle}>{Strings.WHICH_LANG_YOU_PREFER}</Text>
      <ScrollView style={styles.list}>
        {languages.map(language => (
          <Tap
            key={language.id}
            onPress={() => select(language)}
            role="radio"
            aria-checked={language === selected}
            style={styles.row}
          >
            <Text style={styles.name}>{language.label}</Text>
            <Image
              source={language === selected ? ImageMap.radioNewActive : ImageMap.radioNewInActive}
              style={language === selected ? styles.radioOn : styles.radioOff}
            />
          </Tap>
        ))}
      </ScrollView>
      <IconTextButton
        btnText={`${Strings.CONTINUE_IN} ${selected?.label ?? ''}`}
        onPress={confirm}
        containerStyle={styles.confirm}
        textStyle={styles.confirmText}
      />
    </>
  );
}

const useStyles = makeStyles(t => ({
  sheet: {minHeight: height / 2.1, maxHeight: height - width / 2},
  title: {...t.type('bold', 16), textAlign: textStart},
  subtitle: {
    ...t.type('regular', 12, t.textSecondary),
    marginTop: moderateScaleVertical(4),
    marginBottom: moderateScaleVertical(12),
    textAlign: textStart,
  },
  list: {flexShrink: 1, flexGrow: 1},
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(12),
  },
  name: {...t.type('medium', 14), flexShrink: 1},
  radioOn: {tintColor: t.accent},
  radioOff: {tintColor: t.textMuted},
  confirm: {marginTop: moderateScaleVertical(12)},
  confirmText: {textTransform: 'none'},
}));
