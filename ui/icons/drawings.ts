/** A clothes hanger, for what `EmptyListPlaceholder` shows above an empty wardrobe. */
export const hangerDrawing = `<svg viewBox="2 3 20 18" fill="none" stroke="#3D996E" stroke-width="1" stroke-linecap="round" stroke-linejoin="round"><path d="M9.5 7a2.5 2.5 0 1 1 3.6 2.25c-.7.35-1.1.8-1.1 1.5v.5l8.4 5.1c1.35.85.8 2.9-.8 2.9H4.4c-1.6 0-2.15-2.05-.8-2.9l8.4-5.1"/></svg>`
