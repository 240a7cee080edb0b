import {Text, View} from 'react-native';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import type {Product} from '@/domain/catalogue/product';
import {productTitle} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {halfRow} from '@/theme/common';
import {makeStyles} from '@/theme/styles';

type Props = {product: Product; onAddNew: () => void; onRepeat: () => void; onClose: () => void};

/** Asks whether + means one more of the last customisation or a new one. */
export function RepeatCustomisationModal({product, onAddNew, onRepeat, onClose}: Props) {
  const styles = useStyles();
  return (
    <View>
      <SheetHeader title={Strings.REPEAT_LAST_CUSTOMIZATION} onClose={onClose} />
      <Text style={styles.product}>{productTitle(product)}</Text>
      <View style={styles.buttons}>
        <BorderedButton
          btnText={Strings.ADD_NEW}
          onPress={onAddNew}
          containerStyle={halfRow}
          textStyle={styles.label}
        />
        <GradientButton
          btnText={Strings.REPEAT_LAST}
          onPress={onRepeat}
          containerStyle={halfRow}
          textStyle={styles.label}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles(t => ({
  product: t.type('regular', 14, t.textSecondary),
  buttons: {flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 20},
  label: {textTransform: 'none'},
}));
