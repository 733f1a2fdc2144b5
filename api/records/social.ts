/** What can be liked, commented or shared, as the paths of the server name it. */
export type SocialTargetType =
  | 'items'
  | 'feed_items'
  | 'stylings'
  | 'posts'
  | 'socials_posts'
  | 'blocks'
  | 'admin_posts'
  | 'reso'
  | 'comments'
  | 'wishlists'
