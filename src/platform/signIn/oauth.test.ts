import {createHmac} from 'node:crypto';
import {hmacSha1, signedHeader} from './oauth';

test('hmacSha1 matches node:crypto, including at block boundaries', () => {
  for (const length of [0, 1, 54, 55, 56, 63, 64, 65, 119, 120, 1000]) {
    const message = 'abcdefghij'.repeat(100).slice(0, length);
    for (const key of ['k', 'k'.repeat(64), 'k'.repeat(65)]) {
      expect(hmacSha1(key, message)).toBe(createHmac('sha1', key).update(message).digest('base64'));
    }
  }
});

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
  expect(header).toContain('oauth_signature="hCtSmYh%2BiHYCEqBWrE7C7hYmtUk%3D"');
});
