import type {Post} from '@/api/records/wall'

type Author = {username: string; avatar?: string | null; url?: string | null}

export const authorOf = ({created_by}: Post): Author =>
  typeof created_by === 'object' ? created_by : {username: created_by ?? ''}
