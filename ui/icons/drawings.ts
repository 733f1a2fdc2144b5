/** A clothes hanger, for what `EmptyListPlaceholder` shows above an empty wardrobe. */
export const hangerDrawing = `<svg viewBox="2 3 20 18" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M9.5 7a2.5 2.5 0 1 1 3.6 2.25c-.7.35-1.1.8-1.1 1.5v.5l8.4 5.1c1.35.85.8 2.9-.8 2.9H4.4c-1.6 0-2.15-2.05-.8-2.9l8.4-5.1"/></svg>`

/** A speech bubble, above a wall without posts. */
export const speechBubbleDrawing = `<svg viewBox="2 3 20 18" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M12 4c-4.97 0-8.75 3.3-8.75 7.5 0 2.3 1.1 4.3 2.95 5.65-.1 1.2-.6 2.3-1.45 3.1 1.75 0 3.3-.55 4.5-1.55.85.2 1.8.3 2.75.3 4.97 0 8.75-3.3 8.75-7.5S16.97 4 12 4z"/></svg>`

/** Four panels, where there are no boards. */
export const panelsDrawing = `<svg viewBox="2 2 20 20" fill="none" stroke="#3D996E" stroke-width="1" stroke-linejoin="round"><rect x="3.5" y="3.5" width="7.5" height="9" rx="1.5"/><rect x="13" y="3.5" width="7.5" height="5.5" rx="1.5"/><rect x="3.5" y="14.5" width="7.5" height="6" rx="1.5"/><rect x="13" y="11" width="7.5" height="9.5" rx="1.5"/></svg>`

/** A falling price, where nobody waits for one. */
export const priceDropDrawing = `<svg viewBox="4 2 16 19.5" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M12 2.75c3.3 3.7 6.5 7.4 6.5 11.4a6.5 6.5 0 0 1-13 0c0-4 3.2-7.7 6.5-11.4z"/><path d="M14.4 11.6l-4.8 5.4"/><circle cx="9.8" cy="12.2" r=".7"/><circle cx="14.2" cy="16.4" r=".7"/></svg>`

/** A star, where there are no wishlists. */
export const starDrawing = `<svg viewBox="2 2.5 20 18.5" fill="none" stroke="#3D996E" stroke-width="1" stroke-linejoin="round"><path d="M12 3.25l2.7 5.5 6.05.88-4.38 4.27 1.04 6.03L12 17.08l-5.41 2.85 1.04-6.03-4.38-4.27 6.05-.88z"/></svg>`

/** A magnifying glass, where a search found nothing. */
export const magnifierDrawing = `<svg viewBox="3 3 18.5 18.5" fill="none" stroke="#bfbfbf" stroke-width="1" stroke-linecap="round"><circle cx="10.75" cy="10.75" r="6.75"/><path d="M15.75 15.75l4.75 4.75"/></svg>`

/** A padlock, where nothing has been ordered. */
export const padlockDrawing = `<svg viewBox="3 1.5 18 21" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><rect x="4.75" y="10.25" width="14.5" height="11" rx="2.5"/><path d="M8 10.25V7a4 4 0 0 1 8 0v3.25M12 14.5v2.5"/></svg>`

/** A heart, where nothing is liked. */
export const heartDrawing = `<svg viewBox="2 4 20 17.5" fill="none" stroke="#3D996E" stroke-width="1" stroke-linejoin="round"><path d="M12 20.25C7.5 17 3.25 13.5 3.25 9.25a4.75 4.75 0 0 1 8.75-2.6 4.75 4.75 0 0 1 8.75 2.6c0 4.25-4.25 7.75-8.75 11z"/></svg>`

/** An open box, where a list is empty. */
export const boxDrawing = `<svg viewBox="1.5 3 21 19" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M12 10.5l-7.5-3 7.5-3 7.5 3z"/><path d="M4.5 7.5l-2.25 3.25 7.5 3L12 10.5l2.25 3.25 7.5-3L19.5 7.5"/><path d="M4.5 12.25v6l7.5 3 7.5-3v-6M12 10.5v10.75"/></svg>`

/** A cloud that holds something back, where a page could not be loaded. */
export const cloudDrawing = `<svg viewBox="2 4 20 16" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M7 18.75a4.25 4.25 0 0 1-.55-8.46 5.75 5.75 0 0 1 11.2-.98A4.75 4.75 0 0 1 17 18.75z"/><path d="M12 9.5v3.75"/><circle cx="12" cy="15.75" r=".25"/></svg>`

/** A tick, where something went well. */
export const doneDrawing = `<svg viewBox="2.5 2.5 19 19" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><circle cx="12" cy="12" r="8.75"/><path d="M8 12.25l2.75 2.75L16 9.5"/></svg>`

/** A clock, where something is still on its way. */
export const clockDrawing = `<svg viewBox="2.5 2.5 19 19" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><circle cx="12" cy="12" r="8.75"/><path d="M12 7v5l3.25 2"/></svg>`

/** A payment card with a cross, where nothing was paid. */
export const refusedCardDrawing = `<svg viewBox="2 4 21 17.5" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M13 18.25H5A2.25 2.25 0 0 1 2.75 16V7A2.25 2.25 0 0 1 5 4.75h14A2.25 2.25 0 0 1 21.25 7v5.5M2.75 9h18.5M6 13.75h3.5"/><path d="M16.75 15.75l4.5 4.5M21.25 15.75l-4.5 4.5"/></svg>`

/** A school, where there is none to choose. */
export const schoolDrawing = `<svg viewBox="1.5 3 21 18" fill="none" stroke="#bfbfbf" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M7.25 20.25V9.5L12 5.75l4.75 3.75v10.75M2.75 20.25v-7.5h4.5M21.25 20.25v-7.5h-4.5M1.9 20.25h20.2M10.25 20.25v-4.5h3.5v4.5M12 5.75V3.5h3"/><circle cx="12" cy="11.25" r="1.4"/></svg>`

/** A ticket with a torn edge, where there are no coupons. */
export const ticketDrawing = `<svg viewBox="2 4.5 20 15" fill="none" stroke="#8D8D8D" stroke-width="0.7" stroke-linecap="round" stroke-linejoin="round"><path d="M3 6.5h18v3.25a2.25 2.25 0 0 0 0 4.5v3.25H3v-3.25a2.25 2.25 0 0 0 0-4.5z"/><path d="M9.5 8.75v1M9.5 11.5v1M9.5 14.25v1M13 10.5h4M13 13.5h4"/></svg>`

/** A person in a speech bubble, where nobody follows. */
export const personDrawing = `<svg viewBox="2 2.5 20 19" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M5.5 3.75h13a2.25 2.25 0 0 1 2.25 2.25v9a2.25 2.25 0 0 1-2.25 2.25h-4L12 20.5l-2.5-3.25h-4A2.25 2.25 0 0 1 3.25 15V6A2.25 2.25 0 0 1 5.5 3.75z"/><circle cx="12" cy="8.5" r="2"/><path d="M8.25 14.5a3.75 3.75 0 0 1 7.5 0"/></svg>`

/** Two people in a speech bubble, where there are no friends. */
export const peopleDrawing = `<svg viewBox="2 2.5 20 19" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M5.5 3.75h13a2.25 2.25 0 0 1 2.25 2.25v9a2.25 2.25 0 0 1-2.25 2.25h-4L12 20.5l-2.5-3.25h-4A2.25 2.25 0 0 1 3.25 15V6A2.25 2.25 0 0 1 5.5 3.75z"/><circle cx="9" cy="8.75" r="1.6"/><circle cx="15" cy="8.75" r="1.6"/><path d="M6.25 13.75a2.75 2.75 0 0 1 5.5 0M12.25 13.75a2.75 2.75 0 0 1 5.5 0"/></svg>`

/** A star in a speech bubble, where nobody has written a review. */
export const reviewDrawing = `<svg viewBox="2 2.5 20 19" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M5.5 3.75h13a2.25 2.25 0 0 1 2.25 2.25v9a2.25 2.25 0 0 1-2.25 2.25h-4L12 20.5l-2.5-3.25h-4A2.25 2.25 0 0 1 3.25 15V6A2.25 2.25 0 0 1 5.5 3.75z"/><path d="M12 6.25l1.3 2.65 2.95.42-2.13 2.08.5 2.92L12 12.95l-2.62 1.37.5-2.92-2.13-2.08 2.95-.42z"/></svg>`

/** A bell, where nothing is waited for. */
export const bellDrawing = `<svg viewBox="3 2 18 20" fill="none" stroke="#3D996E" stroke-width="1" stroke-linejoin="round" stroke-linecap="round"><path d="M6 10a6 6 0 0 1 12 0c0 4 1 5.25 2 6.5H4C5 15.25 6 14 6 10z"/><path d="M9.75 19.5a2.4 2.4 0 0 0 4.5 0"/></svg>`
