import {useCommonStyles} from '@/theme/common';
import {moderateScale} from '@/theme/sizes';
import {useTheme} from '@/theme/theme';
import {ButtonFrame, type ButtonProps} from './ButtonFrame';

type Props = ButtonProps & {
  /** A spinner in place of the label; the picture stays. */
  placeLoader?: boolean;
  loaderSize?: number;
  loaderColor?: string;
};

/** A filled button with a picture before its label: other ways to sign in, second actions. */
export function IconTextButton({placeLoader, loaderSize = moderateScale(18), loaderColor, ...rest}: Props) {
  const {primary, onPrimary} = useTheme();
  const {buttonTextWhite} = useCommonStyles();
  return (
    <ButtonFrame
      {...rest}
      lines={1}
      spinner={placeLoader ? {size: loaderSize, colour: loaderColor ?? onPrimary} : undefined}
      outer={{backgroundColor: primary}}
      label={buttonTextWhite}
    />
  );
}
