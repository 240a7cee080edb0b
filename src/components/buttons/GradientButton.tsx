import {useCommonStyles} from '@/theme/common';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {ButtonFrame, type ButtonProps} from './ButtonFrame';

type Props = ButtonProps & {
  /** Shows a spinner instead of the label. */
  indicator?: boolean;
  indicatorColor?: string;
  colorsArray?: readonly [string, string, ...string[]];
};

/** The primary button of a form, sheet or screen, in the tenant's colour. */
export function GradientButton({
  indicator,
  indicatorColor,
  colorsArray,
  borderRadius = radius.lg,
  ...rest
}: Props) {
  const {primary, onPrimary} = useTheme();
  const {buttonTextWhite} = useCommonStyles();
  return (
    <ButtonFrame
      {...rest}
      borderRadius={borderRadius}
      spinner={indicator ? {size: 'small', colour: indicatorColor ?? onPrimary} : undefined}
      colours={colorsArray ?? [primary, primary]}
      labelStyle={buttonTextWhite}
    />
  );
}
