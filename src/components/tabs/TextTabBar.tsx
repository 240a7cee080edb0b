/*
 * Draws a bar of text tabs and hands the pressed record back to the parent, without keeping a
 * selection of its own. TextTabBar works out each tab's text, label width and shrinking, and
 * TextTabItem draws the label and, if the tab is active, its indicator. The bar either scrolls or
 * fits its tabs into the screen's width, and `scrollEnabled` switches padding, label width and
 * shrinking together for this.
 */
import {ScrollView, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {FittedText, splitWords} from '@/components/FittedText';
import {Tap} from '@/components/Tap';
import {moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** The fields a tab needs. Screens pass their own records, and `onPress` receives the pressed one. */
type TextTab = {title?: string; name?: string; isActive?: boolean; is_selected?: unknown};

type ItemStyles = {
  textStyle?: StyleProp<TextStyle>;
  /** Label style of the active tab. */
  activeStyle?: StyleProp<TextStyle>;
  /** Width of the indicator under the active tab. */
  textTabWidth?: number;
  textTabBarView?: StyleProp<ViewStyle>;
};

type BarProps<Tab> = ItemStyles & {
  tabBarItems?: readonly Tab[];
  onPress: (tab: Tab) => void;
  /** If false, the tabs share the screen's width, and labels of several words take two lines if necessary. */
  scrollEnabled?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the container around each label, after the narrow padding, which it can replace.
   */
  customTextContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the wrapper of each tab, not to the bar. It comes after `flexShrink` and can
   * override it.
   */
  topBarMainView?: StyleProp<ViewStyle>;
};

/**
 * Side padding of a label when the tabs don't scroll. The label width subtracts it twice, so the
 * style and the calculation must use the same value.
 */
const NARROW_PADDING = 4;

/** A controlled row of text tabs: the parent marks the active one in `tabBarItems`. */
export function TextTabBar<Tab extends TextTab>(props: BarProps<Tab>) {
  const {
    tabBarItems = [],
    onPress,
    scrollEnabled = true,
    customContainerStyle,
    topBarMainView,
    ...item
  } = props;
  const styles = useStyles();
  // Four tabs on a screen 400 wide give each label 400 / 4 - 2 * 4 = 92. Without tabs the division
  // gives Infinity, but then there is no label to use it.
  const labelWidth = scrollEnabled ? Infinity : width / tabBarItems.length - 2 * NARROW_PADDING;
  return (
    <View accessibilityRole="tablist" style={[styles.bar, customContainerStyle]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        alwaysBounceHorizontal={false}
        keyboardShouldPersistTaps="handled"
        scrollEnabled={scrollEnabled}
        contentContainerStyle={[styles.tabs, !scrollEnabled && {width}]}
      >
        {tabBarItems.map((tab, i) => {
          const text = tab.title || tab.name;
          // A label of one word gets 0 and keeps its width, because it has no place to break. At
          // equal widths, a label of three words gives way twice as much as one of two.
          const flexShrink = scrollEnabled ? 0 : splitWords(text).length - 1;
          return (
            <View key={i} style={[styles.tab, {flexShrink}, topBarMainView]}>
              <TextTabItem
                {...item}
                text={text}
                labelWidth={labelWidth}
                isActive={Boolean(tab.isActive || tab.is_selected)}
                containerStyle={[!scrollEnabled && styles.narrow, props.customTextContainerStyle]}
                onPress={() => onPress(tab)}
              />
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

type ItemProps = ItemStyles & {
  text?: string;
  labelWidth: number;
  isActive?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Draws one tab. The active style follows `textStyle` and so wins over it. A `textTabWidth` of 0
 * counts as not set and keeps the default width.
 */
function TextTabItem({text, labelWidth, isActive = false, onPress, containerStyle, ...props}: ItemProps) {
  const styles = useStyles();
  return (
    <Tap
      accessibilityRole="tab"
      accessibilityState={{selected: isActive}}
      onPress={onPress}
      style={styles.item}
    >
      <View style={[styles.labelContainer, containerStyle]}>
        <FittedText
          width={labelWidth}
          style={[styles.text, props.textStyle, isActive && [styles.active, props.activeStyle]]}
        >
          {text}
        </FittedText>
      </View>
      {isActive ? (
        <View
          style={[
            styles.indicator,
            props.textTabWidth ? {width: props.textTabWidth} : null,
            props.textTabBarView,
          ]}
        />
      ) : null}
    </Tap>
  );
}

/**
 * The indicator is positioned absolutely, so a label doesn't move when its tab becomes active.
 * `maxWidth` holds it within the tab where its default width would be larger.
 */
const useStyles = makeStyles(t => ({
  bar: {flexDirection: 'row', justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: t.border},
  // Tabs stretch to fill the width, and scroll if they don't fit.
  tabs: {flexGrow: 1},
  tab: {flexGrow: 1},
  item: {flexGrow: 1, justifyContent: 'center'},
  labelContainer: {paddingVertical: 14, paddingHorizontal: moderateScale(8)},
  narrow: {paddingHorizontal: NARROW_PADDING},
  text: {...t.type('medium', 14, t.textMuted), textAlign: 'center'},
  active: {color: t.accent},
  indicator: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: moderateScale(width / 2),
    maxWidth: '100%',
    borderBottomWidth: 2,
    borderBottomColor: t.accent,
  },
}));
