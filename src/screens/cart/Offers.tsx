/*
 * Shows promo codes in a list with a text field above it, and passes a tapped or typed code to the
 * model from useOffers. Two exported screens share one implementation and differ in the card and
 * the heading. The model holds the codes and the loading, failure and busy states; only the typed
 * text lives here.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {useState} from 'react';
import {FlatList, Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {moderateScale, moderateScaleVertical, renderedTextSize} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CouponCard, CouponCard3} from './CouponCards';
import {OffersListEmpty} from './OffersListEmpty';
import {useOffers} from './useOffers';

type Props = StaticScreenProps<RouteParams['offers']>;

/**
 * The card is given as a component, so the list can fill in its data and tap handler for each
 * code.
 */
export const Offers = (props: Props) => <OfferList {...props} Card={CouponCard} />;

/** The third design has its own card, and a heading over the list. */
export const Offers3 = (props: Props) => <OfferList {...props} Card={CouponCard3} hasHeading />;

/** Lists the available promo codes and lets the user type another one. */
function OfferList({route, Card, hasHeading}: Props & {Card: typeof CouponCard; hasHeading?: boolean}) {
  const styles = useStyles();
  // While isLoading is true the input row is left out, because the skeleton in the empty list
  // already draws one. Codes that are missing become an empty array, which makes the list show its
  // empty component: the retry view after a failure, otherwise the skeleton or the empty message.
  const offers = useOffers(route.params.data);
  // The keyboard's done key and the button both send this text unchanged. Capitalisation is only a
  // hint to the keyboard, so lower case or an empty string can still reach applyTyped.
  const [text, setText] = useState('');
  return (
    <ScreenWrapper isLoadingB={offers.busy}>
      <HeaderBar centerTitle={Strings.OFFERS} />
      <DividerLine />
      {offers.isLoading ? null : (
        <View style={styles.inputRow}>
          <BorderedTextInput
            placeholder={Strings.ENTER_PROMOCODE}
            value={text}
            onChangeText={setText}
            autoCapitalize="characters"
            autoCorrect={false}
            returnKeyType="done"
            onSubmitEditing={() => offers.applyTyped(text)}
            marginBottom={0}
            containerStyle={styles.field}
          />
          <GradientButton btnText={Strings.APPLY} onPress={() => offers.applyTyped(text)} />
        </View>
      )}
      <FlatList
        data={offers.codes ?? []}
        keyExtractor={code => String(code.id)}
        renderItem={({item}) => <Card data={item} onPress={() => void offers.applyListed(item)} />}
        ListHeaderComponent={
          hasHeading && offers.codes?.length ? (
            <Text style={styles.heading}>{Strings.AVAILABLE_PROMO_CODE}</Text>
          ) : null
        }
        ListEmptyComponent={
          offers.hasFailed ? (
            <TryAgain onPress={offers.retry} />
          ) : (
            <OffersListEmpty isLoading={offers.isLoading} />
          )
        }
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </ScreenWrapper>
  );
}

/**
 * The field's minimum width follows the rendered text size, so with large text the button wraps
 * below it and the field stays usable. The list's flexGrow gives the empty state the full height.
 */
const useStyles = makeStyles(t => ({
  inputRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: moderateScale(10),
    margin: moderateScale(16),
    marginBottom: 0,
  },
  field: {flex: 1, minWidth: renderedTextSize(110)},
  list: {flexGrow: 1, gap: 12, padding: moderateScale(16), paddingBottom: moderateScaleVertical(24)},
  heading: {...t.type('medium', 14), marginVertical: moderateScaleVertical(4)},
}));
