/*
 * Puts a select box into a setting, with the same label given to both.
 */
import {SelectBox, type SelectBoxProps} from '@/components/inputs/SelectBox';
import {Setting} from './Setting';

export function Dropdown<Option extends {label: string}>(props: SelectBoxProps<Option>) {
  return (
    <Setting label={props.label}>
      <SelectBox {...props} />
    </Setting>
  );
}
