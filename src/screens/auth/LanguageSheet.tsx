import {Image, ScrollView, Text} from 'react-native';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {textStart} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {height, moderateScale, moderateScaleVertical, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {useLanguagePicker} from './useLanguagePicker';

/** The tenant's languages, each in its own words. */
export function LanguageSheet(picker: ReturnType<typeof useLanguagePicker>) {
  const styles = useStyles();
  return (
    <BottomSheetModal
      isModalVisible={picker.isOpen}
      onBackdropPress={picker.close}
      mainContainerStyle={styles.sheet}
      mainContainView={() => <Languages {...picker} />}
    />
  );
}

function Languages({all, marked, mark, confirm}: ReturnType<typeof useLanguagePicker>) {
  const styles = useStyles();
  return (
    <>
      <Text role="heading" style={styles.title}>
        {Strings.CHANGE_LANG}
      </Text>
      <Text style={styles.question}>{Strings.WHICH_LANG_YOU_PREFER}</Text>
      <ScrollView style={styles.list}>
        {all.map(language => (
          <Tap
            key={language.id}
            onPress={() => mark(language)}
            role="radio"
            aria-checked={language === marked}
            style={styles.row}
          >
            <Text style={styles.name}>{language.label}</Text>
            <Image
              source={language === marked ? ImageMap.radioNewActive : ImageMap.radioNewInActive}
              style={language === marked ? styles.marked : styles.open}
            />
          </Tap>
        ))}
      </ScrollView>
      <IconTextButton
        btnText={`${Strings.CONTINUE_IN} ${marked?.label ?? ''}`}
        onPress={confirm}
        containerStyle={styles.confirm}
        textStyle={styles.caption}
      />
    </>
  );
}

const useStyles = makeStyles(t => ({
  sheet: {minHeight: height / 2.1, maxHeight: height - width / 2},
  title: {fontFamily: t.fonts.bold, fontSize: textScale(16), textAlign: textStart, color: t.text},
  question: {
    marginTop: moderateScaleVertical(4),
    marginBottom: moderateScaleVertical(12),
    fontFamily: t.fonts.regular,
    fontSize: textScale(12),
    textAlign: textStart,
    color: t.textSoft,
  },
  list: {flexShrink: 1, flexGrow: 1},
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(12),
  },
  name: {flexShrink: 1, fontFamily: t.fonts.medium, fontSize: textScale(14), color: t.text},
  marked: {tintColor: t.accent},
  open: {tintColor: t.textFaint},
  confirm: {marginTop: moderateScaleVertical(12)},
  caption: {textTransform: 'none'},
}));
