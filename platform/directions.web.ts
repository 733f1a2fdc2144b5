import {openOutside} from '@/platform/openOutside'

/** Shows the way to a place on the page of a map service. */
export const openDirections = (latitude: number, longitude: number) =>
  void openOutside(`https://www.openstreetmap.org/directions?to=${latitude}%2C${longitude}`)
