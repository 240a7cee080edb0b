import {FilledPhoneInput} from '../FilledPhoneInput';
import {FloatingLabelInput} from '../FloatingLabelInput';
import type {InputKit} from '../types';

/** Filled fields with floating labels. */
export const floatingKit: InputKit = {Input: FloatingLabelInput, PhoneInput: FilledPhoneInput};
