/*
 * Adapts two labelled inputs to the kit interface by giving both the same label style.
 */
import {LabelledPhoneInput} from '../LabelledPhoneInput';
import {LabelledUnderlineInput} from '../LabelledUnderlineInput';
import type {InputKit} from '../types';

/**
 * `as const` keeps the type as the literal 'uppercase'. Widened to string, it wouldn't fit
 * `TextStyle`.
 */
const labelStyle = {textTransform: 'uppercase'} as const;

/** Underlined fields with upper-case labels above them. */
export const underlinedKit: InputKit = {
  Input: props => <LabelledUnderlineInput {...props} labelStyle={labelStyle} />,
  PhoneInput: props => <LabelledPhoneInput {...props} labelStyle={labelStyle} />,
};
