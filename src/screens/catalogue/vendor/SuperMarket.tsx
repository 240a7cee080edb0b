/*
 * Stacks four banner cards under a fixed title, without fetching anything or reacting to a press.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {BackTitleHeaderBar} from '@/components/headers/BackTitleHeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {moderateScale} from '@/theme/sizes';
import {VendorBannerCard} from './VendorBannerCard';

/** A static sample of the vendor list, with empty cards. */
export const SuperMarket = () => (
  <ScreenWrapper>
    <BackTitleHeaderBar centerTitle="Supermarkets" />
    <ScrollView contentContainerStyle={styles.list}>
      {[1, 2, 3, 4].map(vendor => (
        <VendorBannerCard key={vendor} />
      ))}
    </ScrollView>
  </ScreenWrapper>
);

/**
 * These styles go on the content container because the cards are its children, so the gap falls
 * between them.
 */
const styles = StyleSheet.create({list: {gap: 8, paddingVertical: moderateScale(20)}});
