import {useCommonStyles} from '@/theme/common';
import {moderateScale} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {ButtonFrame, type ButtonProps} from './ButtonFrame';

type Props = ButtonProps & {
  /** Shows a spinner instead of the label. The icon stays visible. */
  placeLoader?: boolean;
  loaderSize?: number;
  loaderColor?: string;
};

/** A filled button with a leading icon, for social sign-in and secondary actions. */
export function IconTextButton({placeLoader, loaderSize = moderateScale(18), loaderColor, ...rest}: Props) {
  const {primary, onPrimary} = useTheme();
  const {buttonTextWhite} = useCommonStyles();
  return (
    <ButtonFrame
      {...rest}
      spinner={placeLoader ? {size: loaderSize, colour: loaderColor ?? onPrimary} : undefined}
      outerStyle={{backgroundColor: primary}}
      labelStyle={buttonTextWhite}
    />
  );
}
