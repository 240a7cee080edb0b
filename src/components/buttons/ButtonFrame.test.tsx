import {render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {Strings} from '@/languages/strings';
import {AppStore} from '@/store/store';
import {GradientButton} from './GradientButton';

afterEach(() => Strings.setLanguage('en'));

test('capitalises a label by the rules of the app’s language, unless it is to stay as written', () => {
  Strings.setLanguage('tr');
  render(
    <Provider store={AppStore}>
      <GradientButton btnText="Değişiklikleri kaydet" />
      <GradientButton btnText="Siparişi iptal et" textStyle={{textTransform: 'none'}} />
    </Provider>,
  );
  expect(screen.getByText('DEĞİŞİKLİKLERİ KAYDET')).toBeOnTheScreen();
  expect(screen.getByText('Siparişi iptal et')).toBeOnTheScreen();
});
