/** Whether this version of the app may still be used, and where the newest one is. */
export type VersionState = {active?: boolean | 0 | 1; latest?: {url?: string}}
