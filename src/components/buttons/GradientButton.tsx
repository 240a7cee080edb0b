import {useCommonStyles} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import {ButtonFrame, type ButtonProps} from './ButtonFrame';

type Props = ButtonProps & {
  /** Something is under way: a spinner in place of the label. */
  indicator?: boolean;
  indicatorColor?: string;
  colorsArray?: readonly [string, string, ...string[]];
};

/** The main action of a form, a sheet or a screen, in the tenant's colour. */
export function GradientButton({indicator, indicatorColor, colorsArray, borderRadius = 13, ...rest}: Props) {
  const {primary, onPrimary} = useTheme();
  const {buttonTextWhite} = useCommonStyles();
  return (
    <ButtonFrame
      {...rest}
      borderRadius={borderRadius}
      spinner={indicator ? {size: 'small', colour: indicatorColor ?? onPrimary} : undefined}
      colours={colorsArray ?? [primary, primary]}
      label={buttonTextWhite}
    />
  );
}
