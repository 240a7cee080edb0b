/*
 * Collects what is needed to return one ordered product: photos, a reason and an optional comment.
 * All of it is held by useReturnRequest, which also submits it, while the screen only lays out the
 * cards and connects them. The product line and the reasons arrive through the route params.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Card, CardPage} from '@/components/CardPage';
import {SelectBox} from '@/components/inputs/SelectBox';
import {PhotoStrip} from '@/components/pictures/PhotoStrip';
import {TitledScreen} from '@/components/TitledScreen';
import {Strings} from '@/languages/strings';
import type {RouteParams} from '@/routing/params';
import {width} from '@/theme/sizes';
import {CommentCard} from './CommentCard';
import {ReturnLine} from './ReturnLine';
import {useReturnRequest} from './useReturnRequest';

/** Reports an issue with one ordered product, or asks for its return. */
export function ReturnOrder({route: {params}}: StaticScreenProps<RouteParams['returnOrder']>) {
  // Unlike the order detail screen, this one has no default for params, so the route has to be
  // opened with them.
  const model = useReturnRequest(params);
  const line = params.selectProductForRetrun;
  // An empty product_name falls back to the translated title. The reason card is left out while no
  // reason is set, so the select box always has a label to show. Sizes follow the screen width: at
  // 360, the picture is 80 wide and the comment box 90 high.
  return (
    <TitledScreen title={Strings.RETURNORDER} busy={model.busy}>
      <CardPage>
        <Card title={Strings.HERE_YOU_ARE_FOR_RETURN}>
          <ReturnLine line={line} title={line.product_name || line.translation?.title} size={width / 4.5} />
        </Card>
        <Card title={Strings.UPLOAD_IMAGE}>
          <PhotoStrip
            photos={model.photos}
            onAdd={model.addPhoto}
            onRemove={model.removePhoto}
            onRetry={model.retryPhoto}
          />
        </Card>
        {model.reason ? (
          <Card title={Strings.RETURNREASONS}>
            <SelectBox
              label={Strings.RETURNREASONS}
              value={model.reason.label}
              options={model.reasons}
              onSelect={model.setReason}
            />
          </Card>
        ) : null}
        <CommentCard
          title={Strings.COMMENTSOPTIONAL}
          height={width / 4}
          value={model.comment}
          onChangeText={model.setComment}
        />
        <GradientButton btnText={Strings.SUBMIT} onPress={model.submit} />
      </CardPage>
    </TitledScreen>
  );
}
