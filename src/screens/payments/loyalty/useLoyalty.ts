import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import {useRequest} from '@/models/requests/useRequest';

async function load() {
  const info = requireData((await Actions.getLoyaltyInfo()).data);
  return {
    tier: info.current_loyalty,
    earned: info.loyalty_points_earned,
    used: info.loyalty_points_used,
    upcoming: info.upcoming_loyalty ?? [],
  };
}

/** The user's points and tiers. The server computes all of them, and they are shown as sent. */
export const useLoyalty = () => useRequest(load);
