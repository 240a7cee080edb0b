import {AnimatedLoaderModal} from '@/components/loaders/AnimatedLoaderModal';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {Overlay} from '@/components/overlays/Overlay';
import {ScheduleSheet} from '@/components/schedule/ScheduleSheet';
import {productTitle} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {LoaderAnimations} from '@/theme/animations';
import {moderateScale} from '@/theme/sizes';
import {useObservable} from '@/utils/observable';
import {CustomisationSheet} from '../customise/CustomisationSheet';
import {ServiceCustomisationModal} from '../customise/ServiceCustomisationModal';
import type {InlineCartController} from './createInlineCart';
import {CustomisedLinesModal} from './CustomisedLinesModal';
import {RepeatCustomisationModal} from './RepeatCustomisationModal';

const loaderSize = {width: moderateScale(40), height: moderateScale(40)};

/** The sheets that an inline cart opens over its list. Each starts afresh when it opens. */
export function InlineCartSheets({cart}: {cart: InlineCartController}) {
  const prompt = useObservable(cart.prompt, current => current);
  const isClearing = useObservable(cart.isClearing, current => current);
  const {dismiss} = cart;
  const label = prompt ? productTitle(prompt.product) : '';
  const sheet = prompt && {cart, product: prompt.product, sheetId: prompt.id};
  return (
    <>
      <Overlay
        label={label}
        visible={prompt?.type === 'customise'}
        position="bottom"
        onBack={dismiss}
        onBackdropPress={dismiss}
      >
        {sheet ? <CustomisationSheet key={sheet.sheetId} {...sheet} /> : null}
      </Overlay>
      <Overlay label={label} visible={prompt?.type === 'service'} position="bottom" onBack={dismiss}>
        {sheet ? <ServiceCustomisationModal key={sheet.sheetId} {...sheet} /> : null}
      </Overlay>
      <ScheduleSheet isVisible={prompt?.type === 'schedule'} onClose={dismiss} />
      <BottomSheetModal
        label={label}
        isModalVisible={prompt?.type === 'repeat' || prompt?.type === 'lines'}
        onBackdropPress={dismiss}
        mainContainView={() =>
          prompt?.type === 'repeat' ? (
            <RepeatCustomisationModal
              product={prompt.product}
              onAddNew={() => cart.customise(prompt.product)}
              onRepeat={() => cart.repeatLast(prompt.product, prompt.lineId)}
              onClose={dismiss}
            />
          ) : prompt?.type === 'lines' ? (
            <CustomisedLinesModal cart={cart} product={prompt.product} lines={prompt.lines} />
          ) : null
        }
      />
      <AnimatedLoaderModal
        visible={isClearing}
        source={LoaderAnimations.loaderOne}
        loaderTitle={Strings.LOADING}
        animationStyle={loaderSize}
      />
    </>
  );
}
