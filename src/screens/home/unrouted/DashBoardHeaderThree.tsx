import {Text} from 'react-native';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/** A placeholder: this header has no design yet. */
export function DashBoardHeaderThree() {
  return <Text style={useStyles().text}> Dash three header</Text>;
}

const useStyles = makeStyles(t => ({text: {...t.type('medium', 14), padding: gutter}}));
