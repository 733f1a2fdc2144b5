export type ChatBtnProps = {
  username: string
}

export function ChatBtn(_props: ChatBtnProps) {
  return null
}
