import {withoutMarks} from './withoutMarks'

test.each([
  ['marks go', '<b>gia</b> liked <a href="/posts/1">your post</a>', 'gia liked your post'],
  ['lines stay', '<p>Wash cold.</p><ul><li>No bleach</li></ul>Dry<br/>flat', 'Wash cold.\nNo bleach\nDry\nflat'],
  ['blocks stand below each other', '<div>One <b>coat</b></div><div><p>One hat</p></div>', 'One coat\nOne hat'],
  [
    'what was escaped shows as it was typed',
    '&lt;b&gt; &amp;amp; R&amp;D &#39;s &#x27; &unknown;',
    "<b> &amp; R&D 's ' &unknown;",
  ],
])('%s', (_, html, words) => expect(withoutMarks(html)).toBe(words))
