/*
 * Shows the choices on offer for one product list and edits a private draft of its selection. The
 * draft starts from the route's data and changes with each tap on an option and each move of a
 * price handle, while the list itself hears nothing. Apply and Clear both go through submit, which
 * passes a selection to applyFilter under the list's id and marks the screen as submitted. That
 * mark shows the loading state and starts the timer in useGoBackAfterSubmit, which closes the
 * screen or unlocks it again.
 */
import {useNavigation, type StaticScreenProps} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {ScrollView, Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {FittedText} from '@/components/FittedText';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {RadioIcon} from '@/components/RadioIcon';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import {selectedIn, clearFilter, toggleFilter, type FilterGroup} from '@/domain/catalogue/filter';
import {Strings} from '@/languages/strings';
import {applyFilter} from '@/models/catalogue/useProductFilter';
import {pushRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {halfRow, useCommonStyles} from '@/theme/common';
import {useSearchIcon} from '@/theme/searchIcon';
import {moderateScale, moderateScaleVertical, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {PriceRange} from './PriceRange';

/** Gives the product list time to load its new rows before this screen closes. */
const CLOSE_DELAY_MS = 1000;
/** Half the screen, less the radio icon and the margins. */
const OPTION_WIDTH = width / 2 - moderateScale(60);

/** Filters and sorts a product list. The list changes only when the user presses Apply or Clear. */
export function Filter({route}: StaticScreenProps<RouteParams['filter']>) {
  // The route's selection seeds the draft on the first render and is not read again, so later taps
  // build on the local state, not on the route.
  const {allFilters, listId, selection: initialSelection} = route.params.data;
  const [selection, setSelection] = useState(initialSelection);
  // Undefined stands for the price tab, which has no FilterGroup of its own. An empty allFilters
  // gives undefined here too, so the screen then opens on the price slider. Tabs are compared with
  // this value by object identity, so it must be an element of allFilters and not a copy.
  const [activeGroup, setActiveGroup] = useState<FilterGroup | undefined>(allFilters[0]);
  const [isSubmitted, setSubmitted] = useState(false);
  useGoBackAfterSubmit(isSubmitted, setSubmitted);

  // Takes the selection as an argument because Clear submits a value that is not in state yet:
  // reading `selection` here would send the old draft. Storing it as well keeps the ticks and the
  // prices in step with what was sent, which shows if the screen becomes editable again.
  function submit(next: typeof selection) {
    setSelection(next);
    applyFilter(listId, next);
    // Turns on the wrapper's loading state and, through the effect below, starts the closing
    // timer.
    setSubmitted(true);
  }

  const styles = useStyles();
  const common = useCommonStyles();
  const {surfaceVariant, accent} = useTheme();
  // useSearchIcon is a hook called inside this JSX, so the heading must be rendered
  // unconditionally: hiding it behind a condition would change the order of hooks between renders.
  return (
    <ScreenWrapper isLoadingB={isSubmitted}>
      <HeaderBar centerTitle={Strings.FILTER} />
      <View style={common.headerTopLine} />
      <View style={styles.heading}>
        <Text role="heading" style={common.mediumFont16}>
          {Strings.CATEGORY}
        </Text>
        <HeaderIcon
          icon={useSearchIcon()}
          accessibilityLabel={Strings.SEARCH}
          onPress={() => pushRoute('SearchProductVendorItem')}
        />
      </View>
      <View style={common.headerTopLine} />
      <View style={styles.columns}>
        <View style={[styles.column, styles.groups]}>
          <ScrollView role="tablist">
            {allFilters.map(group => (
              <Tab
                key={group.id}
                label={group.label}
                isActive={group === activeGroup}
                onPress={() => setActiveGroup(group)}
              />
            ))}
            <Tab label={Strings.PRICE} isActive={!activeGroup} onPress={() => setActiveGroup(undefined)} />
          </ScrollView>
        </View>
        <View style={styles.column}>
          <ScrollView>
            {activeGroup ? (
              activeGroup.value.map(option => (
                <Option
                  key={option.id}
                  label={option.label}
                  isSelected={selectedIn(selection, activeGroup.id).includes(option.id)}
                  onPress={() => setSelection(toggleFilter(selection, activeGroup.id, option))}
                />
              ))
            ) : (
              <PriceRange
                selection={selection}
                onChange={prices => setSelection({...selection, ...prices})}
              />
            )}
          </ScrollView>
        </View>
      </View>
      <View style={styles.buttons}>
        <GradientButton
          btnText={Strings.CLEAR}
          onPress={() => submit(clearFilter(selection, allFilters))}
          colorsArray={[surfaceVariant, surfaceVariant]}
          textStyle={{color: accent}}
          containerStyle={halfRow}
        />
        <GradientButton btnText={Strings.APPLY} onPress={() => submit(selection)} containerStyle={halfRow} />
      </View>
    </ScreenWrapper>
  );
}

/** Goes back shortly after submitting. If the screen has lost focus by then, it becomes editable again instead. */
function useGoBackAfterSubmit(isSubmitted: boolean, setSubmitted: (isSubmitted: boolean) => void) {
  // Focus is tested when the timer fires, not when it starts, so a screen opened on top during the
  // delay is taken into account.
  const navigation = useNavigation();
  useEffect(() => {
    // Stops here on the first render, and again after the timer has reset the flag to false, so
    // the next submit starts a fresh timer.
    if (!isSubmitted) return;
    const timer = setTimeout(() => {
      if (navigation.isFocused()) navigation.goBack();
      else setSubmitted(false);
    }, CLOSE_DELAY_MS);
    // Cancels the pending timer if the screen unmounts first, for example when the user goes back
    // by hand, so no second step back follows. The state setter keeps its identity between
    // renders, so it does not restart the delay.
    return () => clearTimeout(timer);
  }, [isSubmitted, setSubmitted, navigation]);
}

/**
 * Holds no state: the parent decides which tab is active. The price tab uses it as well, which is
 * why it takes a label and not a group.
 */
function Tab({label, isActive, onPress}: {label: string; isActive: boolean; onPress: () => void}) {
  const styles = useStyles();
  return (
    <Tap
      onPress={onPress}
      accessibilityRole="tab"
      accessibilityState={{selected: isActive}}
      style={[styles.row, isActive && styles.activeTab]}
    >
      <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
    </Tap>
  );
}

function Option({label, isSelected, onPress}: {label: string; isSelected: boolean; onPress: () => void}) {
  const styles = useStyles();
  // An option with a missing or empty label gets no row, since there would be nothing to read
  // beside the icon. Its id can still be part of the selection.
  if (!label) return null;
  return (
    <Tap
      onPress={onPress}
      accessibilityRole="checkbox"
      accessibilityState={{checked: isSelected}}
      style={styles.row}
    >
      <RadioIcon isSelected={isSelected} />
      <FittedText numberOfLines={0} width={OPTION_WIDTH} style={styles.label}>
        {label}
      </FittedText>
    </Tap>
  );
}

/**
 * Tabs and options share `row`, so a change to it moves both columns. `activeLabel` overrides just
 * the colour and must come after `label` in a style array. The shrinkable label lets long text
 * wrap instead of pushing past the row.
 */
const useStyles = makeStyles(t => ({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingStart: moderateScale(16),
    paddingEnd: moderateScale(8),
  },
  columns: {flex: 1, flexDirection: 'row'},
  column: {flex: 1},
  groups: {backgroundColor: t.surfaceVariant},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    minHeight: moderateScaleVertical(48),
    paddingHorizontal: moderateScale(16),
  },
  activeTab: {backgroundColor: t.background},
  label: {...t.type('medium', 13, t.textSecondary), flexShrink: 1},
  activeLabel: {color: t.text},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(12), padding: moderateScale(16)},
}));
