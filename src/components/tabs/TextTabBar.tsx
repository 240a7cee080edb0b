import {ScrollView, Text, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {Tap} from '@/components/Tap';
import {moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** Screens hand in their own records and get the tapped one back. */
export type TextTab = {title?: string; name?: string; isActive?: boolean; is_selected?: unknown};

type ItemStyles = {
  textStyle?: StyleProp<TextStyle>;
  /** For the caption of the active tab. */
  activeStyle?: StyleProp<TextStyle>;
  /** Of the line under the active tab. */
  textTabWidth?: number;
  textTabBarView?: StyleProp<ViewStyle>;
};

type BarProps<Tab> = ItemStyles & {
  tabBarItems?: readonly Tab[];
  onPress: (tab: Tab) => void;
  scrollEnabled?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextContainerStyle?: StyleProp<ViewStyle>;
  topBarMainView?: StyleProp<ViewStyle>;
};

/** Texts in a row over a thin rule. Which one is active is the screen's to say. */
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
  return (
    <View accessibilityRole="tablist" style={[styles.bar, customContainerStyle]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        alwaysBounceHorizontal={false}
        scrollEnabled={scrollEnabled}
        contentContainerStyle={styles.tabs}
      >
        {tabBarItems.map((tab, i) => (
          <View key={i} style={[styles.tab, topBarMainView]}>
            <TextTabItem
              {...item}
              text={tab.title || tab.name}
              isActive={Boolean(tab.isActive || tab.is_selected)}
              containerStyle={props.customTextContainerStyle}
              onPress={() => onPress(tab)}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

type ItemProps = ItemStyles & {
  text?: string;
  isActive?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export function TextTabItem({text, isActive = false, onPress, containerStyle, ...own}: ItemProps) {
  const styles = useStyles();
  return (
    <Tap accessibilityRole="tab" accessibilityState={{selected: isActive}} onPress={onPress}>
      <View style={[styles.caption, containerStyle]}>
        <Text
          numberOfLines={1}
          style={[styles.text, own.textStyle, isActive && [styles.active, own.activeStyle]]}
        >
          {text}
        </Text>
      </View>
      {isActive ? (
        <View
          style={[styles.line, own.textTabWidth ? {width: own.textTabWidth} : null, own.textTabBarView]}
        />
      ) : null}
    </Tap>
  );
}

const useStyles = makeStyles(t => ({
  bar: {flexDirection: 'row', justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: t.border},
  // Few tabs share the whole width, many scroll.
  tabs: {flexGrow: 1},
  tab: {flexGrow: 1},
  caption: {paddingVertical: 14, paddingHorizontal: moderateScale(8)},
  text: {...t.type('medium', 14, t.textFaint), textAlign: 'center'},
  active: {color: t.accent},
  line: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: moderateScale(width / 2),
    maxWidth: '100%',
    borderBottomWidth: 2,
    borderBottomColor: t.accent,
  },
}));
