/*
 * Shows the package form of the sample request, with weight, dimensions and description on top of
 * fixed sample addresses. What is typed stays in this component: the next step is opened with
 * empty params and shows its own sample values. The surrounding page supplies the header, the
 * scrolling and the continue button.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {LabelledBoxInput} from '@/components/inputs/LabelledBoxInput';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {makeStyles} from '@/theme/styles';
import {SAMPLE_PACKAGE} from './content';
import {SamplePage} from './SamplePage';
import {useSampleStyles} from './styles';

/**
 * One tile is drawn from these three numbers, one column each. The list never changes, so the
 * index is good enough as a key, even if two numbers were equal.
 */
const DIMENSIONS = [2, 3, 4];

export function BuyProduct() {
  const styles = useStyles();
  const shared = useBookingStyles();
  const sample = useSampleStyles();
  // Kept as text, unit included, because the input edits a string. Nothing here parses it or
  // compares it with the limit shown in the label.
  const [productWeight, setProductWeight] = useState('1 Kg');
  const [packageDesc, setPackageDesc] = useState(SAMPLE_PACKAGE.packageDesc);
  // Goes from false to true on the first tap and stays there until the screen unmounts, since the
  // tap handler only ever sets true.
  const [isSelected, setSelected] = useState(false);
  // The address boxes get a value but no change handler, unlike weight and description, which
  // write to state. In the tile, a divider follows each column but the last: with three lengths, i
  // < 2 holds for columns 0 and 1.
  return (
    <SamplePage
      title={Strings.BUY_SOME}
      action={Strings.CONTINUE}
      onAction={() => openRoute('confirmDetailsBuy', {})}
    >
      <LabelledBoxInput label={Strings.PICK_UP_FROM} value={SAMPLE_PACKAGE.pickupFrom} marginBottom={0} />
      <LabelledBoxInput label={Strings.DELIEVER_TO} value={SAMPLE_PACKAGE.deliverTo} marginBottom={0} />
      <View style={[shared.row, styles.heading]}>
        <View style={sample.rule} />
        <Text role="heading" style={shared.title}>
          {Strings.PRODUCT_INFORMATION}
        </Text>
        <View style={sample.rule} />
      </View>
      <LabelledBoxInput
        label={Strings.PRODUCT_WEIGHT}
        subLabel={`(${Strings.MAX_25})`}
        placeholder={Strings.PRODUCT_WEIGHT}
        value={productWeight}
        onChangeText={setProductWeight}
        marginBottom={0}
      />
      <Text style={shared.text}>
        {Strings.DIMENSIONS_PER_PACKAGE} <Text style={shared.caption}>{Strings.OPTIONAL_HEIGHT_WIDTH}</Text>
      </Text>
      <Tap
        onPress={() => setSelected(true)}
        accessibilityState={{selected: isSelected}}
        style={[sample.tile, shared.row, isSelected && sample.selectedTile]}
      >
        {DIMENSIONS.map((length, i) => (
          <View key={i} style={[shared.flex, i < DIMENSIONS.length - 1 && styles.divided]}>
            <Text style={[shared.text, shared.centred]}>{length}</Text>
          </View>
        ))}
      </Tap>
      <Text style={styles.add}>+ {Strings.ADD_ANOTHER_PACKAGE}</Text>
      <LabelledBoxInput
        multiline
        label={Strings.PACKAGE_DESC}
        placeholder={Strings.PACKAGE_DESC}
        value={packageDesc}
        onChangeText={setPackageDesc}
        containerStyle={styles.description}
        marginBottom={0}
      />
    </SamplePage>
  );
}

/**
 * The divider sits on the end side rather than the right, so it still falls between columns in a
 * right-to-left layout.
 */
const useStyles = makeStyles(t => ({
  heading: {justifyContent: 'center', marginVertical: 8},
  divided: {borderEndWidth: 1, borderColor: t.border},
  add: t.type('bold', 12, t.accent),
  description: {height: 110},
}));
