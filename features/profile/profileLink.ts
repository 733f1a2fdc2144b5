import {config} from '@/platform/config'

/** The page of an account in the web app. */
export const profileLink = (username: string) => `${config.webAppUrl}/${encodeURIComponent(username)}`
