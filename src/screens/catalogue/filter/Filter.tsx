import {useNavigation, type StaticScreenProps} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {ScrollView, Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {RadioMark} from '@/components/RadioMark';
import {Tap} from '@/components/Tap';
import {chosenIn, clearFilter, toggleFilter, type FilterGroup} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import {answerFilter} from '@/models/catalogue/useProductFilter';
import {pushRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {useCommonStyles} from '@/theme/common';
import {useSearchPicture} from '@/theme/searchPicture';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {PriceRange} from './PriceRange';

/** The list below loads its new rows meanwhile. */
const WAIT = 1000;

/** Narrows and sorts a product list. Nothing changes there until it is applied or cleared. */
export function Filter({route}: StaticScreenProps<RouteParams['filter']>) {
  const {allFilters, list, selection: before} = route.params.data;
  const [selection, setSelection] = useState(before);
  const [open, setOpen] = useState<FilterGroup | undefined>(allFilters[0]);
  const [isDone, setDone] = useState(false);
  useReturn(isDone, setDone);

  function answer(chosen: typeof selection) {
    setSelection(chosen);
    answerFilter(list, chosen);
    setDone(true);
  }

  const styles = useStyles();
  const common = useCommonStyles();
  const {surface, accent} = useTheme();
  return (
    <ScreenWrapper isLoadingB={isDone}>
      <HeaderBar centerTitle={Strings.FILTER} />
      <View style={common.headerTopLine} />
      <View style={styles.heading}>
        <Text role="heading" style={common.mediumFont16}>
          {Strings.CATEGORY}
        </Text>
        <HeaderIcon
          icon={useSearchPicture()}
          accessibilityLabel={Strings.SEARCH}
          onPress={() => pushRoute('SearchProductVendorItem')}
        />
      </View>
      <View style={common.headerTopLine} />
      <View style={styles.columns}>
        <View style={[styles.column, styles.groups]}>
          <ScrollView>
            {allFilters.map(group => (
              <Tab
                key={group.id}
                label={group.label}
                isOpen={group === open}
                onPress={() => setOpen(group)}
              />
            ))}
            <Tab label={Strings.PRICE} isOpen={!open} onPress={() => setOpen(undefined)} />
          </ScrollView>
          <GradientButton
            btnText={Strings.CLEAR}
            onPress={() => answer(clearFilter(selection, allFilters))}
            colorsArray={[surface, surface]}
            textStyle={{color: accent}}
            containerStyle={styles.button}
          />
        </View>
        <View style={styles.column}>
          <ScrollView>
            {open ? (
              open.value.map(option => (
                <Option
                  key={option.id}
                  label={option.label}
                  isChosen={chosenIn(selection, open.id).includes(option.id)}
                  onPress={() => setSelection(toggleFilter(selection, open.id, option))}
                />
              ))
            ) : (
              <PriceRange
                selection={selection}
                onChange={prices => setSelection({...selection, ...prices})}
              />
            )}
          </ScrollView>
          <GradientButton
            btnText={Strings.APPLY}
            onPress={() => answer(selection)}
            containerStyle={styles.button}
          />
        </View>
      </View>
    </ScreenWrapper>
  );
}

/** Leaves a moment after the choice was made. Whoever was called away meanwhile may come back and choose anew. */
function useReturn(isDone: boolean, setDone: (isDone: boolean) => void) {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isDone) return;
    const timer = setTimeout(() => {
      if (navigation.isFocused()) navigation.goBack();
      else setDone(false);
    }, WAIT);
    return () => clearTimeout(timer);
  }, [isDone, setDone, navigation]);
}

function Tab({label, isOpen, onPress}: {label: string; isOpen: boolean; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Tap
      onPress={onPress}
      accessibilityRole="tab"
      accessibilityState={{selected: isOpen}}
      style={[styles.row, isOpen && styles.open]}
    >
      <Text style={[styles.label, isOpen && styles.openLabel]}>{label}</Text>
    </Tap>
  );
}

function Option({label, isChosen, onPress}: {label: string; isChosen: boolean; onPress: () => void}) {
  const styles = useStyles();
  if (!label) return null;
  return (
    <Tap
      onPress={onPress}
      accessibilityRole="checkbox"
      accessibilityState={{checked: isChosen}}
      style={styles.row}
    >
      <RadioMark isOn={isChosen} />
      <Text style={styles.label}>{label}</Text>
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingStart: moderateScale(16),
    paddingEnd: moderateScale(8),
  },
  columns: {flex: 1, flexDirection: 'row'},
  column: {flex: 1, paddingBottom: moderateScaleVertical(16)},
  groups: {backgroundColor: t.sunken},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    minHeight: moderateScaleVertical(48),
    paddingHorizontal: moderateScale(16),
  },
  open: {backgroundColor: t.background},
  label: {...t.type('medium', 13, t.textSoft), flexShrink: 1},
  openLabel: {color: t.text},
  button: {marginHorizontal: moderateScale(20), marginTop: moderateScaleVertical(10)},
}));
