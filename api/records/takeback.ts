export type TakeBackType = {name: string; title: string; img: string}
export type TakeBackBanner = {img: string}
export type TakeBackHeading = {title?: string; description?: string}
