import type {Tone} from '../tones'

/** A piece of cloth, or what is drawn upon it. */
export type Part = {d: string; fill?: string; plain?: boolean} | string
export type Garment = (tone: Tone) => Part[]

export const seam = (tone: Tone, d: string, dashed = false) =>
  `<path d="${d}" fill="none" stroke="${tone.line}" stroke-width="1.4" stroke-linecap="round" opacity="${dashed ? 0.55 : 0.5}"${dashed ? ' stroke-dasharray="4 3"' : ''}/>`

/** A soft fold: a wide faint stroke under a narrow one. */
export const fold = (tone: Tone, d: string, width = 9) =>
  `<path d="${d}" fill="none" stroke="${tone.deep}" stroke-width="${width}" stroke-linecap="round" opacity=".1"/><path d="${d}" fill="none" stroke="${tone.deep}" stroke-width="${width / 3}" stroke-linecap="round" opacity=".14"/>`

export const shine = (d: string, width = 8) =>
  `<path d="${d}" fill="none" stroke="#fff" stroke-width="${width}" stroke-linecap="round" opacity=".12"/>`

export const buttons = (tone: Tone, x: number, ys: number[], size = 4) =>
  ys
    .map(
      y =>
        `<circle cx="${x}" cy="${y + 1}" r="${size}" fill="#1a1416" opacity=".22"/><circle cx="${x}" cy="${y}" r="${size}" fill="${tone.light}" stroke="${tone.line}" stroke-width="1"/><circle cx="${x}" cy="${y}" r="${size / 3.2}" fill="${tone.line}" opacity=".6"/>`,
    )
    .join('')
