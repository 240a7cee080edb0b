/*
 * Shows promo codes in a bottom sheet whose visibility belongs to the parent. Both the backdrop
 * and the header's close button call onClose, and the sheet disappears once the parent passes
 * isVisible as false. Pressing a code hands it to copyCode, which leaves the sheet open, so
 * several codes can be copied in turn.
 */
import {ScrollView, Text, View} from 'react-native';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {Tap} from '@/components/Tap';
import type {PromoCode} from '@/domain/cart/records';
import {Strings} from '@/languages/strings';
import {clipboard} from '@/platform/clipboard';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {showToast} from '@/utils/feedback/messages';

type Props = {isVisible: boolean; offers: readonly PromoCode[]; onClose: () => void};

/**
 * Copies the name as stored, while the sheet displays it in capitals: a code stored as "save10" is
 * shown as "SAVE10" but copied as "save10". A missing name becomes an empty string, since the
 * clipboard is given text in either case.
 */
function copyCode({name}: PromoCode) {
  clipboard.copy(name ?? '');
  showToast(Strings.COPIED);
}

/** Lists a vendor's promo codes for copying. */
export function OffersSheet({isVisible, offers, onClose}: Props) {
  // Title and description are each left out when empty, so that the gap between an offer's
  // children adds no blank space for them.
  const styles = useStyles();
  return (
    <BottomSheetModal
      label={Strings.AVAILABLE_OFFERS}
      isModalVisible={isVisible}
      onBackdropPress={onClose}
      mainContainerStyle={styles.sheet}
      mainContainView={() => (
        <>
          <SheetHeader title={Strings.AVAILABLE_OFFERS} onClose={onClose} />
          <ScrollView bounces={false}>
            {offers.map(offer => (
              <View key={offer.id} style={styles.offer}>
                {offer.title ? <Text style={styles.title}>{offer.title}</Text> : null}
                {offer.short_desc ? <Text style={styles.description}>{offer.short_desc}</Text> : null}
                <Tap onPress={() => copyCode(offer)} hitSlop={6} style={styles.copyRow}>
                  <View style={styles.frame}>
                    <Text style={styles.code}>{offer.name?.toUpperCase()}</Text>
                  </View>
                  <Text style={styles.copy}>{Strings.TAP_TO_COPY}</Text>
                </Tap>
              </View>
            ))}
          </ScrollView>
        </>
      )}
    />
  );
}

/**
 * The height limit makes a long list scroll inside the sheet. In a copy row the frame may shrink,
 * so a long code gives way to the label beside it, and wrapping moves the label below when the two
 * still don't fit.
 */
const useStyles = makeStyles(t => ({
  sheet: {maxHeight: moderateScale(450)},
  offer: {gap: 3, paddingVertical: 12, borderTopWidth: 1, borderTopColor: t.border},
  title: t.type('medium', 14),
  description: t.type('regular', 12, t.textMuted),
  copyRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 6,
  },
  frame: {
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: t.accent,
    borderRadius: t.radius.sm,
    backgroundColor: t.tint,
  },
  code: t.type('bold', 12),
  copy: t.type('medium', 12, t.accent),
}));
