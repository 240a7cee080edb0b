import {View} from 'react-native';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {FloatingCartButton} from '@/components/buttons/FloatingCartButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {PlainButton} from '@/components/buttons/PlainButton';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {useTheme} from '@/theme/theme';
import {Example} from './Example';

export function Buttons() {
  const t = useTheme();
  const social = {backgroundColor: t.surface, borderWidth: 1, borderColor: t.border};
  return (
    <>
      <Example name="GradientButton">
        <GradientButton btnText={Strings.PLACE_ORDER} />
        <GradientButton btnText={Strings.PLACE_ORDER} indicator marginTop={10} />
        <GradientButton btnText={Strings.PLACE_ORDER} colorsArray={['#FF7A59', '#C2185B']} marginTop={10} />
        <GradientButton btnText={Strings.PLEASE_ENTER_OR_SELECT_AMOUNT} marginTop={10} />
      </Example>
      <Example name="PlainButton">
        <PlainButton
          btnText={Strings.GUEST_LOGIN}
          btnStyle={{backgroundColor: t.primary, borderWidth: 0, marginTop: 0}}
        />
        <PlainButton
          btnText={Strings.CANCEL}
          color={t.text}
          btnStyle={{marginTop: 10}}
          btnTextStyle={{textTransform: 'none'}}
        />
        <PlainButton isLoading btnStyle={{backgroundColor: t.primary, borderWidth: 0, marginTop: 10}} />
      </Example>
      <Example name="IconTextButton">
        <IconTextButton btnText={Strings.TRACK_ORDER} />
        <IconTextButton
          btnText={Strings.CONTINUE_GOOGLE}
          icon={ImageMap.ic_google2}
          marginTop={10}
          containerStyle={social}
          textStyle={{color: t.text, textTransform: 'none'}}
        />
        <IconTextButton
          placeLoader
          btnText=""
          icon={ImageMap.ic_google2}
          marginTop={10}
          containerStyle={social}
          loaderColor={t.text}
        />
      </Example>
      <Example name="BorderedButton">
        <BorderedButton btnText={Strings.ADD_NEW_ADDRESS} icon={ImageMap.add} />
        <BorderedButton
          btnText={Strings.CALL}
          textStyle={{color: t.accent, textTransform: 'none'}}
          marginTop={10}
        />
      </Example>
      <Example name="FloatingCartButton">
        <View style={{marginHorizontal: -16}}>
          <FloatingCartButton ifCartShow isMenuBtnShow btnText={`3 ${Strings.ITEMS} | $42.50`} />
        </View>
      </Example>
    </>
  );
}
