/*
 * Loads a stored rating into an editable draft and sends the edited draft back with its photo
 * changes. Edits go through `setData` on the loaded request data, so there is one copy of the
 * draft, and a reload replaces it. Removing a stored photo only records its id; nothing reaches
 * the server until `submit`.
 */
import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import {toFormData} from '@/api/multipart';
import {resolveImageUrl} from '@/domain/image';
import type {ProductRating} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {useBusy} from '@/models/requests/useBusy';
import {useRequest} from '@/models/requests/useRequest';
import type {PickedImage} from '@/platform/imagePicker/types';
import {goBack} from '@/routing/navigate';
import {showError, showSuccess} from '@/utils/feedback/messages';
import {useOrderOptions} from '../orderOptions';
import {pickPhoto} from './pickPhoto';

/** A stored photo has an `id`; a new one has an `image`. */
type RatingPhoto = {uri: string | undefined; id?: number; image?: PickedImage};

/**
 * `photos` is what the screen shows, stored and new together. `removedIds` lists stored photos
 * that were taken out of it, which the server has to be told about.
 */
type Draft = {stars: number; review: string; photos: RatingPhoto[]; removedIds: number[]};

/**
 * A missing rating id or an empty response is a failure rather than a blank draft, so an existing
 * review can't be overwritten by an empty form. `removedIds` starts empty because a reload shows
 * the stored photos again, and an old id would delete one that is visible.
 */
async function loadDraft(rating: ProductRating | null | undefined, previous?: Draft): Promise<Draft> {
  const saved = requireData((await Actions.getRating({id: requireData(rating?.id)})).data);
  const stored = (saved.review_files ?? []).map(({id, file}) => ({
    id,
    uri: resolveImageUrl(file, '600/360'),
  }));
  // The rating may come as text: "4.0" becomes 4, while null or unreadable text becomes 0.
  return {
    stars: Number(saved.rating) || 0,
    review: saved.review ?? '',
    photos: stored.length ? stored : (previous?.photos.filter(photo => photo.image) ?? []),
    removedIds: [],
  };
}

/** Loads a rating, holds the user's changes to it, and sends them in one request. */
export function useReview(rating: ProductRating | null | undefined) {
  const {ratesDriver} = useOrderOptions();
  const request = useRequest<Draft>(previous => loadDraft(rating, previous), {key: rating?.id});
  const [isRefreshing, setRefreshing] = useState(false);
  const {busy, runIfIdle} = useBusy();
  const {data: draft, setData} = request;

  async function send({stars, review, photos, removedIds}: Draft) {
    const {message} = await Actions.giveRating(
      toFormData([
        ['order_vendor_product_id', rating?.order_vendor_product_id],
        ['order_id', rating?.order_id],
        ['product_id', rating?.product_id],
        ['rating_for_dispatch', ratesDriver ? rating?.dispatchId : undefined],
        ['rating', stars],
        ['review', review],
        ['file[]', photos.map(photo => photo.image)],
        ['remove_files[]', removedIds],
      ]),
    );
    // A rejected request skips this, so the user stays on the screen with the draft.
    goBack();
    showSuccess(message);
  }

  return {
    draft,
    hasFailed: request.hasFailed,
    retry: request.reload,
    isRefreshing,
    busy,
    async refresh() {
      setRefreshing(true);
      await request.reload();
      setRefreshing(false);
    },
    setStars: (stars: number) => setData(current => ({...current, stars})),
    setReview: (review: string) => setData(current => ({...current, review})),
    async addPhoto() {
      // Stored and new photos count together towards the limit: three stored and two new leave no
      // room.
      const photos = draft?.photos ?? [];
      const image = await pickPhoto(photos.length);
      if (!image) return;
      // Camera photos often have no name, which doesn't make them duplicates.
      if (image.filename && photos.some(photo => photo.image?.filename === image.filename))
        showError(Strings.IMAGE_ALREADY_UPLOADED);
      else setData(current => ({...current, photos: [...current.photos, {uri: image.path, image}]}));
    },
    // Photos are matched by object identity, so the caller must pass an object from
    // `draft.photos`, not a copy. Removing stored photo 7 adds 7 to `removedIds`; a new photo has
    // no id and simply disappears.
    removePhoto: (photo: RatingPhoto) =>
      setData(current => ({
        ...current,
        photos: current.photos.filter(each => each !== photo),
        removedIds: photo.id === undefined ? current.removedIds : [...current.removedIds, photo.id],
      })),
    submit() {
      if (draft) runIfIdle(() => send(draft));
    },
  };
}
