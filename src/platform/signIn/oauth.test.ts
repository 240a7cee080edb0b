/*
 * Checks `signedHeader` against a published example. The nonce and timestamp are fixed because the
 * signature depends on both. The status text contains spaces, a comma and a plus sign, so a
 * mistake in percent-encoding changes the result too.
 */
import {signedHeader} from './oauth';

test('signedHeader reproduces the signature in the Twitter documentation', () => {
  const header = signedHeader(
    'POST',
    'https://api.twitter.com/1.1/statuses/update.json',
    ['kAcSOqF21Fu85e7zjz7ZN2U4ZRhfV3WpwPAoE3Z7kBw', 'LswwdoUaIvS8ltyTt5jkRh4J50vUPVVHtR2YPi5kE'],
    {
      oauth_consumer_key: 'xvz1evFS4wEEPTGEFPHBog',
      oauth_nonce: 'kYjzVBB8Y0ZFabxSWbWovY3uYSQ2pTgmZeNu2VS4cg',
      oauth_signature_method: 'HMAC-SHA1',
      oauth_timestamp: '1318622958',
      oauth_token: '370773112-GmHxMAgYyLbNEtIKZeRNFsMKPR9EyMZeS9weJAEb',
      oauth_version: '1.0',
    },
    {include_entities: 'true', status: 'Hello Ladies + Gentlemen, a signed OAuth request!'},
  );
  // The Base64 signature is percent-encoded in the header: `%2B` stands for `+` and `%3D` for the
  // closing `=`.
  expect(header).toContain('oauth_signature="hCtSmYh%2BiHYCEqBWrE7C7hYmtUk%3D"');
});
