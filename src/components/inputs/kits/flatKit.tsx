import {LabelledBoxInput} from '../LabelledBoxInput';
import type {TextInputKit} from '../types';

const bottomBorderOnly = {borderBottomWidth: 1, borderRadius: 0};

/** Boxes with only a bottom border and the label as placeholder. Made for address forms, so it has no phone input. */
export const flatKit: TextInputKit = {
  Input: ({label, ...inputProps}) => (
    <LabelledBoxInput
      autoCapitalize="none"
      marginBottom={10}
      {...inputProps}
      placeholder={label}
      borderWidth={0}
      containerStyle={bottomBorderOnly}
    />
  ),
};
