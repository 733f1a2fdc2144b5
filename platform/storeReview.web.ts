/** A page has no store to be reviewed in. */
export const requestReview = async () => {}
