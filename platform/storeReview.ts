import * as StoreReview from 'expo-store-review'

/** Asks for a review in the store. Whether and when the question shows is up to the system. */
export const requestReview = async () => {
  try {
    if (await StoreReview.isAvailableAsync()) await StoreReview.requestReview()
  } catch (error) {
    console.log(error)
  }
}
