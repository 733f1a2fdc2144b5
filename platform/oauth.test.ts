import {signatureOf} from './oauth'

test("a request is signed as in the standard's own example", async () => {
  const fields = {
    oauth_consumer_key: 'dpf43f3p2l4k3l03',
    oauth_token: 'nnch734d00sl2jdk',
    oauth_signature_method: 'HMAC-SHA1',
    oauth_timestamp: '1191242096',
    oauth_nonce: 'kllo9940pd9333jh',
    oauth_version: '1.0',
    file: 'vacation.jpg',
    size: 'original',
  }
  const sha1 = (bytes: Uint8Array<ArrayBuffer>) => crypto.subtle.digest('SHA-1', bytes)
  expect(
    await signatureOf(sha1, 'GET', 'http://photos.example.net/photos', fields, [
      'kd94hf93k423kf44',
      'pfkkdhi9sl3r4s00',
    ]),
  ).toBe('tR3+Ty81lMeYAr/Fid0kMTYa/WM=')
})
