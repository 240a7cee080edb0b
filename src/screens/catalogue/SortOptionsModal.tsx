/*
 * Shows sort options as radio rows in a bottom sheet with a close and an apply button. The
 * selection lives in the parent: it passes the marked ids, a press on a row reports the option
 * through onMark, and the mark moves only when the parent passes new ids. Applying is a separate
 * step, so a press on a row does not call onApply.
 */
import {Image, Text, View} from 'react-native';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {DividerLine} from '@/components/DividerLine';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {Tap} from '@/components/Tap';
import type {FilterOption} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import {hitSlopProp} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical, textScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  isVisible: boolean;
  options: readonly FilterOption[];
  /**
   * The ids of the marked options. Rows are tested one by one, so two matching ids would show two
   * checked radios; the parent must keep at most one in here.
   */
  marked: readonly number[];
  /**
   * Also called for a row that is already marked, so the parent decides whether that keeps the
   * mark or clears it.
   */
  onMark: (option: FilterOption) => void;
  /**
   * Called by the cross and by the sheet's onBack. The sheet stays visible until the parent sets
   * isVisible to false.
   */
  onClose: () => void;
  /**
   * Takes no argument: the parent applies what it has marked, and closes the sheet itself if it
   * should close.
   */
  onApply: () => void;
};

/** A list's orders, of which one or none is marked. */
export function SortOptionsModal({isVisible, options, marked, onMark, onClose, onApply}: Props) {
  const styles = useStyles();
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onBack={onClose}
      mainContainView={() => (
        <View>
          <View style={styles.head}>
            <Text role="heading" style={styles.title}>
              {Strings.SORT_MODAL_TITLE}
            </Text>
            <Tap onPress={onClose} hitSlop={hitSlopProp} accessibilityLabel={Strings.CANCEL}>
              <Image source={ImageMap.crossBlue} style={styles.cross} />
            </Tap>
          </View>
          <DividerLine />
          {options.map(option => {
            // With marked as [2] and the option ids 1, 2 and 3, the second row alone gets the
            // active image and the checked state.
            const isMarked = marked.includes(option.id);
            return (
              <Tap
                key={option.id}
                onPress={() => onMark(option)}
                accessibilityRole="radio"
                accessibilityState={{checked: isMarked}}
                style={styles.row}
              >
                <Image
                  source={isMarked ? ImageMap.radioActive : ImageMap.radioInActive}
                  style={styles.mark}
                />
                <Text style={styles.label}>{option.label}</Text>
              </Tap>
            );
          })}
          <IconTextButton
            btnText={Strings.APPLY}
            onPress={onApply}
            borderRadius={moderateScale(13)}
            marginTop={moderateScaleVertical(12)}
            containerStyle={styles.apply}
          />
        </View>
      )}
    />
  );
}

/**
 * The apply button is a little narrower than `width` and centred: a width of 375 gives 375 / 1.15,
 * about 326.
 */
const useStyles = makeStyles(t => ({
  head: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', paddingBottom: 14},
  title: {fontFamily: t.fonts.bold, fontSize: textScale(16), color: t.text},
  cross: {tintColor: t.accent},
  row: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), minHeight: 48},
  mark: {width: 20, height: 20, tintColor: t.accent},
  label: {fontFamily: t.fonts.medium, fontSize: textScale(14), color: t.text},
  apply: {alignSelf: 'center', width: width / 1.15, borderRadius: moderateScale(13)},
}));
