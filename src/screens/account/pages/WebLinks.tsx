/*
 * Loads one content page by the id in the route and shows its HTML description in a card, followed
 * by a vendor or driver form if the page's type selects one. The form gets the whole page and
 * `runIfIdle`, so that its submission shares the `busy` flag that this screen passes to its frame.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import type {ComponentType} from 'react';
import {StyleSheet} from 'react-native';
import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import {Card, CARD_CONTENT_WIDTH, CardPage} from '@/components/CardPage';
import {Html} from '@/components/Html';
import {TryAgain} from '@/components/lists/TryAgain';
import {SkeletonRows} from '@/components/skeletons/SkeletonRows';
import {TitledScreen} from '@/components/TitledScreen';
import {useBusy} from '@/models/requests/useBusy';
import {useRequest} from '@/models/requests/useRequest';
import type {RouteParams} from '@/routing/params';
import {gutter} from '@/theme/sizes';
import {DriverSignup} from '../signup/DriverSignup';
import type {SignupProps} from '../signup/useSignupForm';
import {VendorSignup} from '../signup/VendorSignup';

/** By the page's `type_of_form`. */
const forms: Record<number, ComponentType<SignupProps> | undefined> = {1: VendorSignup, 2: DriverSignup};

/** One of the tenant's content pages, with the sign-up form that it carries, if any. */
export function WebLinks({route: {params}}: StaticScreenProps<RouteParams['weblinks']>) {
  // Params can be absent, in which case the id is undefined and the title falls back to an empty
  // string.
  const id = params?.id;
  const {
    data: page,
    hasFailed,
    reload,
  } = useRequest(async () => requireData((await Actions.getCmsPageDetail({page_id: id})).data), {key: id});
  const {busy, runIfIdle} = useBusy();
  // `page` is undefined until the request succeeds, and a page may lack details; both values are
  // undefined then.
  const {description, type_of_form} = page?.page_detail?.primary ?? {};
  // The type may arrive as text: '2' becomes 2 and selects the driver form. A missing type becomes
  // NaN, which matches no key, so no form is drawn.
  const Form = forms[Number(type_of_form)];
  return (
    <TitledScreen title={params?.title ?? ''} busy={busy}>
      {page ? (
        <CardPage tabIndex={0}>
          {description ? (
            <Card>
              <Html html={description} contentWidth={CARD_CONTENT_WIDTH} />
            </Card>
          ) : null}
          {Form ? <Form page={page} run={runIfIdle} /> : null}
        </CardPage>
      ) : hasFailed ? (
        <TryAgain onPress={reload} />
      ) : (
        <SkeletonRows count={3} height={120} style={styles.skeleton} />
      )}
    </TitledScreen>
  );
}

const styles = StyleSheet.create({skeleton: {padding: gutter}});
