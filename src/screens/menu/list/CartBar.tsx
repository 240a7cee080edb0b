/*
 * Joins the cart in the store to the scroll position of the menu. CartBar reads the count and
 * total from the store for FloatingCartButton, whose press leads to the cart route and whose menu
 * button opens a bottom sheet. SectionList fills that sheet: it follows scroll.currentSection to
 * mark one entry and sends a press back through scroll.jumpTo, so the sheet and the list work
 * together only through the MenuScroll object.
 */
import {useState} from 'react';
import {ScrollView, Text, View} from 'react-native';
import {FloatingCartButton} from '@/components/buttons/FloatingCartButton';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {Tap} from '@/components/Tap';
import type {Heading} from '@/domain/menu/menuRows';
import {moneyInText} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {playHapticEffect} from '@/platform/haptics';
import {openRoute} from '@/routing/navigate';
import {selectCartCount, selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {height} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useObservable} from '@/utils/observable';
import type {MenuScroll} from './useMenuScroll';

/**
 * An index into headings is what scroll reports and accepts, so both props must come from the same
 * list of headings in the same order.
 */
type Props = {headings: readonly Heading[]; scroll: MenuScroll};

function openCart() {
  playHapticEffect('notificationSuccess');
  openRoute('Cart');
}

/** What floats over the bottom of the list: the cart's total and, for a menu, the button that lists its sections. */
export function CartBar({headings, scroll}: Props) {
  const styles = useStyles();
  const count = useAppSelector(selectCartCount);
  // Until the cart data has loaded, the optional chain passes undefined as the amount. Whenever
  // the resulting text is empty, the button shows the item count alone.
  const total = useAppSelector(state =>
    moneyInText(selectCurrency(state), state.cart.cartItemCount.data?.total_payable_amount),
  );
  // A count of 1 takes the singular; 0 and 2 both take the plural.
  const items = `${count} ${count === 1 ? Strings.ITEM : Strings.ITEMS}`;
  const [isMenuOpen, setMenuOpen] = useState(false);
  const closeMenu = () => setMenuOpen(false);
  return (
    <View style={styles.floating}>
      <FloatingCartButton
        ifCartShow={count > 0}
        btnText={total ? `${items} | ${total}` : items}
        textStyle={styles.total}
        onPress={openCart}
        isMenuBtnShow={headings.length > 0}
        onMenuTap={() => {
          playHapticEffect('impactLight');
          setMenuOpen(true);
        }}
      />
      <BottomSheetModal
        label={Strings.MENU_TITLE}
        isModalVisible={isMenuOpen}
        onBackdropPress={closeMenu}
        mainContainerStyle={styles.sheet}
        mainContainView={() => <SectionList headings={headings} scroll={scroll} onClose={closeMenu} />}
      />
    </View>
  );
}

function SectionList({headings, scroll, onClose}: Props & {onClose: () => void}) {
  const styles = useStyles();
  // Subscribing here rather than in CartBar limits the updates during scrolling to the open sheet.
  const current = useObservable(scroll.currentSection, section => section);
  return (
    <>
      <SheetHeader title={Strings.MENU_TITLE} onClose={onClose} />
      <ScrollView bounces={false}>
        {headings.map(({key, title, count}, section) => {
          const textStyle = section === current ? styles.currentText : styles.text;
          return (
            <Tap
              key={key}
              accessibilityLabel={`${title}, ${count}`}
              onPress={() => {
                // The jump is started but not awaited, so the sheet closes at once instead of
                // waiting for the scrolling to end.
                void scroll.jumpTo(section);
                onClose();
              }}
              style={styles.entry}
            >
              <Text style={[textStyle, styles.title]}>{title}</Text>
              <Text style={textStyle}>{count}</Text>
            </Tap>
          );
        })}
      </ScrollView>
    </>
  );
}

/**
 * With box-none the floating container itself takes no touches, so the list beneath stays
 * scrollable around the button. The sheet stops at 60% of the height, 480 of 800 for example, and
 * its entries scroll beyond that.
 */
const useStyles = makeStyles(t => ({
  floating: {position: 'absolute', start: 0, end: 0, bottom: 0, pointerEvents: 'box-none'},
  total: {textTransform: 'none'},
  sheet: {maxHeight: height * 0.6},
  entry: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44},
  title: {flex: 1},
  text: t.type('regular', 13),
  currentText: t.type('medium', 13.5, t.accent),
}));
